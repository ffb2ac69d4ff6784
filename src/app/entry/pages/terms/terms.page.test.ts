/*
 * Checks who has to accept the terms, how accepting closes the page, and what a failed load or a
 * requested tab does. Closing a modal and going back are replaced by spies, while the repository
 * is the injected one with single methods spied on. Tests set up their session and spies first and
 * then mount the page through `open`, because it starts loading as soon as it is initialised.
 */
import { Location } from '@angular/common';
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { ModalController } from '../../../ui/modal/modal-controller';
import { User } from '../../../accounts/records/user';
import { Left, Right } from '../../../core/either/either';
import { SessionService } from '../../../core/session/session.service';
import { BackNavigation } from '../../../ui/shell/back/back-navigation.service';
import { TermsRepositoryFailure } from '../../records/terms-repository.failure';
import { TermsRepository } from '../../repositories/terms.repository';
import { TermsPage } from './terms.page';

describe('TermsPage', () => {
  const dismiss = vi.fn();
  const goBack = vi.fn();
  let terms: TermsRepository;

  beforeEach(() => {
    // Both spies are shared by the tests, so without this the checks for exactly one call would
    // also count those of earlier tests.
    vi.clearAllMocks();
    // The overrides have to precede the `inject` at the end of this hook, which builds the
    // injector.
    TestBed.overrideProvider(ModalController, { useValue: { dismiss } });
    TestBed.overrideProvider(BackNavigation, { useValue: { goBack } });
    terms = TestBed.inject(TermsRepository);
  });

  // Sets the input before the first change detection, so that `ngOnInit` already sees it. Left
  // out, it is `undefined`, as on a page opened by its address.
  async function open(isThereTermsToAccept?: boolean): Promise<ComponentFixture<TermsPage>> {
    const page = TestBed.createComponent(TermsPage);
    page.componentRef.setInput('isThereTermsToAccept', isThereTermsToAccept);
    await page.whenStable();
    return page;
  }
  const find = <Found extends Element>(page: ComponentFixture<TermsPage>, selector: string): Found | null =>
    page.nativeElement.querySelector(selector);

  // The first row has no `user`, so `currentUser` is set to `undefined`; its pending terms show
  // that nobody is asked without a sign-in.
  it.each([
    { who: 'nobody signed in', isPending: true, asks: false },
    { who: 'a user who accepted the newest', user: new User({ id: '1' }), isPending: false, asks: false },
    { who: 'a user who hasn’t', user: new User({ id: '1' }), isPending: true, asks: true },
  ])('by its address, asks $who: $asks', async ({ user, isPending, asks }) => {
    TestBed.inject(SessionService).set('currentUser', user);
    vi.spyOn(terms, 'isThereTermsToAccept').mockResolvedValue(isPending);
    const page = await open();

    expect(find(page, 'app-checkbox') !== null).toBe(asks);
    // The box and the back button exclude each other: whoever must accept isn't offered a way back
    // in the bar.
    expect(find(page, 'app-bar-with-back-button') !== null).toBe(!asks);
  });

  // `withAnswer` is spread into the expected arguments: the modal is dismissed with `{ accepted:
  // true }`, while going back takes none.
  it.each([
    { isInModal: true, closes: dismiss, withAnswer: [{ accepted: true }] },
    { isInModal: undefined, closes: goBack, withAnswer: [] },
  ])(
    'goes only once the box is ticked; in a modal: $isInModal',
    async ({ isInModal, closes, withAnswer }) => {
      // The row outside a modal needs a user, or the page would stop before looking up pending
      // terms and ask for nothing.
      TestBed.inject(SessionService).set('currentUser', new User({ id: '1' }));
      vi.spyOn(terms, 'isThereTermsToAccept').mockResolvedValue(true);
      const accept = vi.spyOn(terms, 'acceptTerms');
      const page = await open(isInModal);

      // A first click with the box unticked brings up the error and must not reach the repository.
      find<HTMLElement>(page, 'app-button')?.click();
      await page.whenStable();
      expect(find(page, '[role=alert]')?.textContent).toBe('Os termos precisam ser aceitos');
      expect(accept).not.toHaveBeenCalled();

      find<HTMLElement>(page, 'app-checkbox .label')?.click();
      find<HTMLElement>(page, 'app-button')?.click();
      // Accepting awaits the repository before it closes the page, so the call comes some time
      // after the click.
      await vi.waitFor(() => expect(closes).toHaveBeenCalledExactlyOnceWith(...withAnswer));
      expect(accept).toHaveBeenCalledExactlyOnceWith('123');
    },
  );

  it('offers another try when the text doesn’t come', async () => {
    const failure = Left(TermsRepositoryFailure.failToCommunicateWithTheServer());
    // Just the first call fails; the next one falls through to the repository's own method, which
    // lets the second try succeed.
    vi.spyOn(terms, 'getTerms').mockResolvedValueOnce(failure);
    const page = await open(true);
    expect(find(page, 'article')).toBeNull();

    // After a failure the first `app-button` is the one that loads again.
    find<HTMLElement>(page, 'app-button')?.click();
    await page.whenStable();
    expect(find(page, 'article')?.textContent).toBe('Oi');
  });

  it('opens on the tab that it was asked for', async () => {
    // Mocked before the page is opened, because the first tab is chosen in a field initialiser.
    vi.spyOn(TestBed.inject(Location), 'getState').mockReturnValue({ pageToShow: 'privacy' });
    const document = { id: '1', active: true, privacyHtml: 'Privacidade', termsHtml: 'Termos' };
    vi.spyOn(terms, 'getTerms').mockResolvedValue(Right(document));
    expect(find(await open(), 'article')?.textContent).toBe('Privacidade');
  });
});
