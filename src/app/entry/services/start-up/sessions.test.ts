/*
 * Plays one long story against the stub backend: a start with nobody, a sign-in with refused
 * terms, a second one with accepted terms, a session that ends from outside, and another user's
 * sign-in. After each step the page, the session, the data held in the stores and the stored
 * identity are compared together. The steps build on each other, so their order matters.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { ModalController } from '../../../ui/modal/modal-controller';
import { EmailSignInService } from '../../../accounts/services/email-sign-in.service';
import { VehiclesStateService } from '../../../accounts/stores/vehicles-state.service';
import { SessionService } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { WalletSignalsStateService } from '../../../payments/stores/wallet-signals-state.service';
import { SIGN_IN_PASSWORD } from '../../../stub-backend/accounts/stub-account';
import { StubState } from '../../../stub-backend/stub-state';
import { TermsRepository } from '../../repositories/terms.repository';
import { StartUpService } from './start-up.service';

/** Whoever signs in or out, on whatever page: the session, what is held about the user, and the page follow. */
it('one user refuses the terms, comes back, loses the session, and another one signs in', async () => {
  // Both the dialog's answer and the repository's read this variable when they are called, so
  // setting it to true halfway changes the two together.
  let accepted = false;
  const termsPage = { present: async () => undefined, onDidDismiss: async () => ({ data: { accepted } }) };
  const modals = { create: async () => termsPage, getTop: async () => undefined };
  TestBed.overrideProvider(ModalController, { useValue: modals });
  const router = TestBed.inject(Router);
  const pages = ['splash-screen-v2', 'landing', 'auth-sign-in', 'home-main'];
  // Routes without components are enough, since the test looks at addresses and not at what the
  // pages show.
  router.resetConfig(pages.map((path) => ({ path, children: [] })));
  vi.spyOn(TestBed.inject(TermsRepository), 'isThereTermsToAccept').mockImplementation(async () => !accepted);

  const session = TestBed.inject(SessionService);
  const storage = TestBed.inject(StorageRepository);
  const vehicles = TestBed.inject(VehiclesStateService);
  const wallet = TestBed.inject(WalletSignalsStateService);
  const signIn = (email: string): Promise<void> =>
    TestBed.inject(EmailSignInService).signIn(email, SIGN_IN_PASSWORD);
  const useTheApp = (): Promise<unknown> => Promise.all([vehicles.loadVehicles(), wallet.loadCards()]);
  const state = async (): Promise<object> => ({
    page: router.url,
    user: session.getCurrentUserEmail(),
    isSignedIn: session.isSignedIn(),
    vehicles: vehicles.vehicles().length,
    cards: wallet.cards().length,
    isRemembered: (await storage.getStorage('firebaseUser')).isRight(),
  });
  const nobody = { user: '', isSignedIn: false, vehicles: 0, cards: 0, isRemembered: false };
  // Session, stores and page change in the background and at different moments. The check is
  // repeated until all fields fit in one and the same snapshot.
  const becomes = (expected: object): Promise<void> =>
    vi.waitFor(async () => expect(await state()).toEqual(expected));

  await router.navigateByUrl('/splash-screen-v2');
  await TestBed.inject(StartUpService).leadOn();
  await becomes({ ...nobody, page: '/landing' });

  await router.navigateByUrl('/auth-sign-in');
  await signIn('ana@example.com');
  // The refusal leaves nobody signed in and nothing remembered on the device. The page stays, in
  // keeping with askForTerms, which signs out without a redirect.
  await becomes({ ...nobody, page: '/auth-sign-in' });

  accepted = true;
  await signIn('ana@example.com');
  const ana = { page: '/home-main', user: 'ana@example.com', isSignedIn: true, isRemembered: true };
  // Signing in by itself fills neither store; the two vehicles below appear after useTheApp has
  // loaded them.
  await becomes({ ...ana, vehicles: 0, cards: 0 });
  await useTheApp();
  await becomes({ ...ana, vehicles: 2, cards: expect.any(Number) });

  // The user vanishes at the identity provider and not through the app's own sign-out, so it takes
  // the listening SessionFollowerService to empty the session and storage.
  TestBed.inject(StubState).user = undefined; // the identity provider's doing
  await becomes({ ...nobody, page: '/home-main' });

  await router.navigateByUrl('/auth-sign-in');
  await signIn('rui@example.com');
  // Everything but the email is expected as for the first user. The zero vehicles show that the
  // two loaded earlier have not been passed on.
  await becomes({ ...ana, user: 'rui@example.com', vehicles: 0, cards: 0 });
});
