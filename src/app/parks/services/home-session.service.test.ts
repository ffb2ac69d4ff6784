/*
 * Runs the double check of the session over a table of drivers and counts what it sets off. Each
 * row gives the user in the session, the identity, what a refetch brings and what the backend
 * answers. A sign-out is expected when the backend doesn't know the user or knows them without a
 * CPF, and it comes with one error toast.
 */
import { TestBed } from '@angular/core/testing';
import { User } from '../../accounts/records/user';
import { UserApiError } from '../../accounts/records/user-api-error';
import { VantroAuthService } from '../../accounts/repositories/vantro-auth.service';
import { Either, Left, Right } from '../../core/either/either';
import { ServerErrorCode } from '../../core/errors/server-error-code';
import { IdentityProvider } from '../../core/identity/identity-provider';
import { IdentityUser } from '../../core/identity/identity-user';
import { SessionService } from '../../core/session/session.service';
import { ToastController } from '../../ui/toast/toast-controller';
import { HomeSessionService } from './home-session.service';

describe('HomeSessionService', () => {
  const whole = new User({ id: '7', document: '52998224725' });
  const half = new User({ id: '7' });
  const identity = { uid: '7' } as unknown as IdentityUser;

  type Profile = Either<UserApiError<number>, User>;
  const profileOf = (user: User): Profile => Right(user);
  // Without a code the Left is a backend that can't tell, which is also the default for rows that
  // name no profile. Signing out takes userNotFound.
  const noProfile = (internalCode?: number): Profile => Left({ message: '', internalCode });

  it.each([
    { who: 'a driver with a CPF', user: whole, identity, signsOut: false },
    { who: 'nobody', user: undefined, identity: undefined, signsOut: false },
    {
      who: 'whom the backend knows by now',
      user: half,
      identity,
      profile: profileOf(whole),
      signsOut: false,
    },
    {
      who: 'whose profile stays without a CPF',
      user: half,
      identity,
      profile: profileOf(half),
      signsOut: true,
    },
    {
      who: 'who has no profile',
      user: half,
      identity,
      profile: noProfile(ServerErrorCode.userNotFound),
      signsOut: true,
    },
    { who: 'whom a backend in trouble can’t tell about', user: half, identity, signsOut: false },
    { who: 'who is still being looked for', user: undefined, identity, now: whole, signsOut: false },
    { who: 'who can’t be asked about now', user: undefined, identity, signsOut: false },
  ])('looks twice at $who', async ({ user, identity: known, now, profile = noProfile(), signsOut }) => {
    const session = TestBed.inject(SessionService);
    session.set('currentUser', user);
    vi.spyOn(TestBed.inject(IdentityProvider), 'currentUser').mockReturnValue(known);
    // Puts the row's `now` into the session. Where a row has none, the user stays undefined and
    // the check ends before the backend is asked.
    const refetch = vi.spyOn(session, 'refetchSession').mockImplementation(async () => {
      session.set('currentUser', now);
      return now !== undefined;
    });
    // A Right also replaces the session's user, so a half account becomes whole without a
    // sign-out.
    vi.spyOn(TestBed.inject(VantroAuthService), 'getCurrentUser').mockResolvedValue(profile);
    const signOut = vi.spyOn(session, 'signOut').mockResolvedValue();
    const toast = vi.spyOn(TestBed.inject(ToastController), 'showErrorMessage').mockResolvedValue();

    await TestBed.inject(HomeSessionService).doubleCheckIfTheUserIsLoggedIn();
    // One refetch is due when there is an identity but no user; a half account goes straight to
    // the backend.
    expect(refetch, 'what the stores hold is kept').toHaveBeenCalledTimes(known && !user ? 1 : 0);
    expect([signOut.mock.calls.length, toast.mock.calls.length]).toEqual(signsOut ? [1, 1] : [0, 0]);
  });
});
