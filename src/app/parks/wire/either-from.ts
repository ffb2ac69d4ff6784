import { Either, Left, Right } from '../../core/either/either';

interface Refusals<Refusal> {
  /** For a call that failed, and for an answer that can't be read. */
  readonly failed: () => Refusal;
  /** For a good answer with nothing in it; where this is left out, nothing was to be expected. */
  readonly empty?: () => Refusal;
}

/** Where the errors of this area become a `Left`. Whoever made the request has logged them, if they are to be. */
export async function eitherFrom<Value, Refusal>(
  call: () => Promise<Value | undefined>,
  { failed, empty }: Refusals<Refusal>,
): Promise<Either<Refusal, Value>> {
  try {
    const value = await call();
    return empty && (value === undefined || value === null) ? Left(empty()) : Right(value as Value);
  } catch {
    return Left(failed());
  }
}
