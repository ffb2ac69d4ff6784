import { Either } from './either';

/** What a call gives; nothing when it fails, by a `Left` or by an error. For callers who go on without it. */
export async function valueOf<Value>(
  call: () => Promise<Either<unknown, Value>>,
): Promise<Value | undefined> {
  try {
    const answer = await call();
    return answer.isRight() ? answer.extract() : undefined;
  } catch {
    return undefined;
  }
}
