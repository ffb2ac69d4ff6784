/*
 * Checks that a request which never ends for one user does not keep the next one out. The same
 * story runs twice, once with the question for the session left hanging and once with the one for
 * the stored data.
 */
import { TestBed } from '@angular/core/testing';
import { AuthRepository } from '../../../accounts/repositories/auth.repository';
import { VantroAuthService } from '../../../accounts/repositories/vantro-auth.service';
import { SessionService } from '../../../core/session/session.service';
import { stubUser } from '../../../stub-backend/accounts/stub-account';
import { StubState } from '../../../stub-backend/stub-state';
import { SessionFollowerService } from './session-follower.service';

describe('SessionFollowerService', () => {
  const silence = (): Promise<never> => new Promise(() => undefined);

  it.each([
    ['their session', () => vi.spyOn(TestBed.inject(AuthRepository), 'getSignedInUser')],
    ['their data for the next start', () => vi.spyOn(TestBed.inject(VantroAuthService), 'getCurrentUser')],
  ])('lets the next user in while the backend is silent about the former one: %s', async (_what, ask) => {
    // Silence holds for the first call alone; later calls reach the real method, so the second
    // user can be served.
    const question = ask().mockImplementationOnce(silence);
    const session = TestBed.inject(SessionService);
    const state = TestBed.inject(StubState);
    TestBed.inject(SessionFollowerService).start();

    state.user = stubUser('ana@example.com');
    // The request has to be hanging before the user goes, or the test would pass without anything
    // to wait for.
    await vi.waitFor(() => expect(question).toHaveBeenCalled());
    state.user = undefined;
    // The sign-out has to show before the next user comes, since of several changes at once the
    // follower serves just the last.
    await vi.waitFor(() => expect(session.isSignedIn()).toBe(false));
    state.user = stubUser('rui@example.com');
    await vi.waitFor(() => expect(session.getCurrentUserEmail()).toBe('rui@example.com'));
  });
});
