/*
 * Checks that "as=driver" in the query signs the user in, also behind another parameter, and that
 * a different name does not.
 */
import { TestBed } from '@angular/core/testing';
import { SessionService } from '../core/session/session.service';
import { signInByAddress } from './sign-in-by-address';

describe('signInByAddress', () => {
  it.each([
    { query: '?parkId=1&as=driver', isSignedIn: true },
    { query: '?as=nobody', isSignedIn: false },
  ])('$query: signed in is $isSignedIn', async ({ query, isSignedIn }) => {
    // The function calls inject, which throws outside an injection context.
    await TestBed.runInInjectionContext(() => signInByAddress(query));

    expect(TestBed.inject(SessionService).isSignedIn()).toBe(isSignedIn);
  });
});
