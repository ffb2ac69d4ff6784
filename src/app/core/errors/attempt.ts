import { Either, Left, Right } from '../either/either';
import { appInjector } from '../injector/app-injector';
import { ErrorHandle } from './error-handle';
import { ServerError } from './server-error';

/**
 * Where a repository's errors become a `Left`: runs a backend call with the reading of its answer, logs whatever was
 * thrown and hands it, as a `ServerError`, to the area's choice of failure.
 */
export async function attempt<Value, Refusal>(
  call: () => Promise<Value>,
  toFailure: (error: ServerError) => Refusal,
): Promise<Either<Refusal, Value>> {
  try {
    return Right(await call());
  } catch (error) {
    return Left(toFailure(appInjector.get(ErrorHandle).internalErrorFromServerError(error)));
  }
}

/** The same for a call that a good answer can refuse too. */
export async function attemptAnswer<Value, Refusal>(
  call: () => Promise<Either<Refusal, Value>>,
  toFailure: (error: ServerError) => Refusal,
): Promise<Either<Refusal, Value>> {
  const answer = await attempt(call, toFailure);
  return answer.isRight() ? answer.extract() : Left(answer.extract());
}
