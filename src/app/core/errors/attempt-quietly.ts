import { Either, Left, Right } from '../either/either';

/**
 * `attempt` without an entry of its own in the log of errors: for failures that tell support nothing. A good answer
 * with nothing in it is refused too where the area has a failure for that.
 */
export async function attemptQuietly<Value, Refusal>(
  call: () => Promise<Value | undefined>,
  failed: () => Refusal,
  empty?: () => Refusal,
): Promise<Either<Refusal, Value>> {
  try {
    const value = await call();
    return empty && (value === undefined || value === null) ? Left(empty()) : Right(value as Value);
  } catch {
    return Left(failed());
  }
}
