/*
 * Checks both ends of attempt: the value of a call that succeeds, and the failure its caller picks
 * for one that is rejected.
 */
import { attempt } from './attempt';
import { ServerErrorCode } from './server-error-code';

describe('attempt', () => {
  it('gives the value, or the failure that the area chooses by the backend’s code', async () => {
    const refused = { status: 400, data: { error: { internalCode: 29, message: 'Cartão em uso' } } };

    const value = await attempt(async () => 7, String);
    // The failure is the message only if code 29 was recognised; otherwise it would be false.
    const failure = await attempt(
      () => Promise.reject(refused),
      ({ errorType, message }) => errorType === ServerErrorCode.cardAlreadyBeingUsedError && message,
    );

    expect(value.extract()).toBe(7);
    expect(failure.isLeft() && failure.extract()).toBe('Cartão em uso');
  });
});
