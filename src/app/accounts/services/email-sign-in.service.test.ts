import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { ModalController } from '../../ui/modal/modal-controller';
import { Left } from '../../core/either/either';
import { StorageRepository } from '../../core/storage/storage.repository';
import { DeviceRepository } from '../../entry/repositories/device.repository';
import { TermsRepository } from '../../entry/repositories/terms.repository';
import { SIGN_IN_PASSWORD } from '../../stub-backend/accounts/stub-account';
import { StubState } from '../../stub-backend/stub-state';
import { DsToastService } from '../../ui/toast/ds-toast.service';
import { AuthFailure } from '../records/auth.failure';
import { AuthRepository } from '../repositories/auth.repository';
import { EmailSignInService } from './email-sign-in.service';

describe('EmailSignInService', () => {
  let storage: StorageRepository;
  let opened: string[];
  let toasts: string[];

  const signIn = (email = 'ana@example.com', password = SIGN_IN_PASSWORD): Promise<void> =>
    TestBed.inject(EmailSignInService).signIn(email, password);
  const rememberedEmail = async (): Promise<unknown> =>
    (await storage.getStorage('lastEmailUsedToSignIn')).caseOf({
      Left: () => undefined,
      Right: (email) => email,
    });

  beforeEach(() => {
    opened = [];
    toasts = [];
    storage = TestBed.inject(StorageRepository);
    const router = TestBed.inject(Router);
    router.resetConfig([{ path: 'card-list', children: [] }]);
    vi.spyOn(router, 'navigateByUrl').mockImplementation(async (url) => opened.push(String(url)) > 0);
    vi.spyOn(TestBed.inject(DsToastService), 'showErrorToast').mockImplementation(async (message) => {
      toasts.push(message);
    });
  });

  it('opens the page that waited for the sign-in, once', async () => {
    await storage.setStorage('postLoginRedirect', 'card-list?from=push');
    await signIn();
    await signIn();
    expect(opened).toEqual(['card-list?from=push', 'home-main']);
    expect(await rememberedEmail()).toBe('ana@example.com');
  });

  it('follows no address that leads out of the app', async () => {
    await storage.setStorage('postLoginRedirect', '//evil.example/card-list');
    await signIn();
    expect(opened).toEqual(['home-main']);
  });

  it.each([
    ['ana@x', SIGN_IN_PASSWORD, 'E-mail inválido'],
    ['ana@example.com', 'outra-senha1', 'E-mail ou senha inválidos.'],
  ])('stays on the page with %s and %s', async (email, password, message) => {
    await signIn(email, password);
    expect(toasts).toEqual([message]);
    expect(opened).toEqual([]);
    expect(await rememberedEmail()).toBeUndefined();
    expect(TestBed.inject(StubState).user).toBeUndefined();
  });

  it('asks first whether a new phone takes the place of the old one', async () => {
    const check = vi.spyOn(TestBed.inject(DeviceRepository), 'shouldShowDeviceUpdatePage');
    check.mockResolvedValueOnce({ status: true });
    await storage.setStorage('postLoginRedirect', 'card-list');
    await signIn();
    expect(opened).toEqual(['/device-permission']);
    expect((await storage.getStorage('postLoginRedirect')).extract()).toBe('card-list');
  });

  it('signs out again whoever refuses the terms', async () => {
    const terms = TestBed.inject(TermsRepository);
    vi.spyOn(terms, 'isThereTermsToAccept').mockResolvedValue(true);
    const modal = { present: async () => undefined, onDidDismiss: async () => ({ data: undefined }) };
    vi.spyOn(TestBed.inject(ModalController), 'create').mockResolvedValue(modal as never);

    await signIn();
    expect(TestBed.inject(StubState).user).toBeUndefined();
    expect(toasts).toEqual(['Os termos de uso precisam ser aceitos para continuar']);
    expect(opened).toEqual([]);
  });

  it('isn’t held up by a backend that doesn’t answer', async () => {
    const silence = new Promise<never>(() => undefined);
    vi.spyOn(TestBed.inject(AuthRepository), 'checkEmailExists').mockReturnValue(silence);
    vi.spyOn(TestBed.inject(DeviceRepository), 'shouldShowDeviceUpdatePage').mockReturnValue(silence);
    vi.useFakeTimers();
    void signIn();
    await vi.advanceTimersByTimeAsync(25_000);
    vi.useRealTimers();
    expect(opened).toEqual(['home-main']);
  });

  it('lets somebody without a profile complete their sign-up', async () => {
    const lookUp = vi.spyOn(TestBed.inject(AuthRepository), 'checkEmailExists');
    lookUp.mockResolvedValueOnce(Left(AuthFailure.userNotFound()));
    await signIn();
    lookUp.mockResolvedValueOnce(Left(AuthFailure.serverError()));
    await signIn();
    expect(opened).toEqual(['/auth-sign-up', 'home-main']);
  });
});
