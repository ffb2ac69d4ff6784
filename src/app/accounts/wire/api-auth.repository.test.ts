/*
 * Tests how ApiAuthRepository turns answers from three sources into results that the pages can
 * show: the identity provider, the app's backend and the service that rates e-mail addresses. All
 * three are faked, and beforeEach sets them to succeed, so a test only spells out what goes wrong.
 * Most checks compare the Portuguese message. Where it matters, they also count calls, to prove
 * that something was not asked, created or deleted.
 */
import { HttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { of, throwError } from 'rxjs';
import { answer, fakeHttp, refusal } from '../../../testing/fake-http';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { consumeLastApiErrorStatus } from '../../core/http/last-api-error';
import { IdentityError, IdentityProvider } from '../../core/identity/identity-provider';
import { Cpf } from '../records/cpf';
import { EmailAddress } from '../records/email-address';
import { FullName } from '../records/full-name';
import { LicensePlate } from '../records/license-plate';
import { Password } from '../records/password';
import { PhoneNumber } from '../records/phone-number';
import { RegistrationData } from '../records/registration';
import { ApiAuthRepository } from './api-auth.repository';

const ana = {
  uid: 'u1',
  email: 'ana@example.com',
  displayName: 'Ana',
  emailVerified: false,
  providerData: [],
};
const credentials = { emailAddress: new EmailAddress(ana.email), password: new Password('segredo1') };
/**
 * Passes the repository's own checks as it stands; a test overrides just the field that it is
 * about.
 */
const registration: RegistrationData = {
  ...credentials,
  cpf: new Cpf('52998224725'),
  fullName: new FullName('Ana Souza'),
  licensePlate: new LicensePlate('ABC1D23'),
  phoneNumber: new PhoneNumber('11987654321'),
  acceptedTerms: true,
  acceptedPromotionalEmailsTerms: false,
  captchaToken: '',
  referralCode: false,
  loginMethod: 'EMAIL_PASS',
  discountId: null,
  discountCode: null,
};

describe('ApiAuthRepository', () => {
  const http = fakeHttp();
  const emailCheck = vi.fn();
  const identity = {
    ready: async (): Promise<void> => undefined,
    currentUser: vi.fn(),
    signInWithEmailAndPassword: vi.fn(),
    createUserWithEmailAndPassword: vi.fn(),
    deleteCurrentUser: vi.fn(async () => undefined),
  };
  let auth: ApiAuthRepository;

  // Reduces either side of a result to one string: the failure's message, or "done" when there is
  // none. The empty object stands in for a success without a value, where extract() gives
  // undefined.
  const messageOf = async (result: Promise<{ extract(): unknown }>): Promise<string> =>
    (((await result).extract() ?? {}) as { errorMessage?: string }).errorMessage ?? 'done';

  beforeEach(() => {
    Object.values(http).forEach((method) => method.mockReset().mockResolvedValue(answer(undefined)));
    // Both free, so that a registration gets past the availability check unless a test says
    // otherwise.
    http.get.mockResolvedValue(answer({ isCpfAvailable: true, isEmailAvailable: true }));
    // After the reset it returns undefined, which means that nobody is signed in.
    identity.currentUser.mockReset();
    identity.signInWithEmailAndPassword.mockReset().mockResolvedValue(ana);
    identity.createUserWithEmailAndPassword.mockReset().mockResolvedValue(ana);
    // Cleared and not reset: only the counted calls have to go, while the resolving implementation
    // is kept.
    identity.deleteCurrentUser.mockClear();
    // The status is kept outside the injector, so one left by an earlier test would show up in the
    // next.
    consumeLastApiErrorStatus();
    TestBed.configureTestingModule({
      providers: [
        { provide: CustomHttpClient, useValue: http },
        { provide: HttpClient, useValue: { get: emailCheck } },
        { provide: IdentityProvider, useValue: identity },
      ],
    });
    auth = TestBed.inject(ApiAuthRepository);
  });

  // The last column is the status recorded for the failure. An IdentityError with its own status
  // keeps it, as with 503, and one without gets 400, or 429 for too many requests. A plain Error
  // records none, though its message equals that of the lost network.
  it.each([
    [new IdentityError('auth/wrong-password'), 'E-mail ou senha inválidos.', 400],
    [new IdentityError('auth/too-many-requests'), 'temporariamente bloqueado', 429],
    [new IdentityError('auth/internal-error', 503), 'Não foi possível realizar seu login', 503],
    [new IdentityError('auth/network-request-failed'), 'Erro ao comunicar com o servidor', 400],
    [new Error('the client didn’t load'), 'Erro ao comunicar com o servidor', undefined],
  ])('explains a sign-in refused by %s', async (error, message, status) => {
    identity.signInWithEmailAndPassword.mockRejectedValue(error);
    expect(await messageOf(auth.signInWithEmailAndPassword(credentials))).toContain(message);
    expect(consumeLastApiErrorStatus()).toEqual(status && { status, prefix: 'F' });
  });

  it('asks nobody about a password that can’t be right', async () => {
    // Seven characters, against the eight of "segredo1". The message is the same as for a wrong
    // password, but the provider isn't called.
    const short = auth.signInWithEmailAndPassword({ ...credentials, password: new Password('curta1*') });
    expect(await messageOf(short)).toBe('E-mail ou senha inválidos.');
    expect(identity.signInWithEmailAndPassword).not.toHaveBeenCalled();
  });

  it('knows a signed-in user whose profile was never made', async () => {
    // The same refusal has two meanings: without a current user there is nobody, and with one
    // there is a bare profile made from the identity's id, with updated false and an empty
    // document.
    http.get.mockRejectedValue(refusal(202));
    expect((await auth.getSignedInUser()).isNothing()).toBe(true);
    identity.currentUser.mockReturnValue(ana);
    expect((await auth.getSignedInUser()).extract()).toMatchObject({
      id: 'u1',
      updated: false,
      document: '',
    });
  });

  describe('a registration', () => {
    const register = (own: Partial<RegistrationData> = {}): Promise<string> =>
      messageOf(auth.registerWithUserData({ ...registration, ...own }));
    // Counts the profiles sent to the backend, recognised by the end of the address, apart from
    // other posts.
    const profiles = (): unknown[] => http.post.mock.calls.filter(([{ url }]) => url.endsWith('/user'));

    it('names a taken CPF before a taken address, and makes no account', async () => {
      http.get.mockResolvedValue(answer({ isCpfAvailable: false, isEmailAvailable: false }));
      expect(await register()).toBe('Este CPF já está sendo utilizado.');
      expect(await register({ acceptedTerms: false })).toContain('Os termos devem ser aceitos');
      // Still one request after two attempts: refused terms end the second before availability is
      // asked about.
      expect(http.get).toHaveBeenCalledOnce();
      expect(identity.createUserWithEmailAndPassword).not.toHaveBeenCalled();
    });

    it('goes on with the account of an earlier attempt, for whoever knows its password', async () => {
      // The address already has an account, so the repository signs in with the given password
      // instead. If that works, the profile is sent; if not, the address is reported as taken.
      identity.createUserWithEmailAndPassword.mockRejectedValue(
        new IdentityError('auth/email-already-in-use'),
      );
      expect(await register()).toBe('done');
      expect(profiles()).toHaveLength(1);

      identity.signInWithEmailAndPassword.mockRejectedValue(new IdentityError('auth/wrong-password'));
      expect(await register()).toBe('Este e-mail já está sendo utilizado.');
      // Still the one profile of the first attempt, so the second sent nothing.
      expect(profiles()).toHaveLength(1);
    });

    it.each([
      ['takes back the account that it made', undefined, 1],
      ['leaves an account that was there before', ana, 0],
    ])('%s when the backend refuses', async (_, user, deletions) => {
      // Whoever is signed in before the registration decides the clean-up: with nobody, the
      // account is new and is deleted once; with ana, it existed already and must survive the
      // refusal.
      identity.currentUser.mockReturnValue(user);
      http.post.mockRejectedValue(refusal(435));
      expect(await register()).toBe(
        'Falha ao realizar o cadastro. Falha na validação do captcha. Por favor, tente novamente.',
      );
      expect(identity.deleteCurrentUser).toHaveBeenCalledTimes(deletions);
    });
  });

  // The calls are wrapped in functions because the table is built before beforeEach has assigned
  // auth. Code 7 shows the general ending, used when the code has no text of its own.
  it.each([
    [
      'patch',
      319,
      () => auth.changeEmail('x@example.com'),
      'Falha ao alterar o e-mail. E-mail já sendo utilizado.',
    ],
    ['patch', 7, () => auth.changeEmail('x@example.com'), 'Falha ao alterar o e-mail. Não foi possível'],
    ['post', 59, () => auth.confirmAccount('123456', 't'), 'Código de validação incorreto. Tente novamente.'],
    ['delete', 104, () => auth.removeAccount(), 'Cancele o seu zibPass antes'],
    ['delete', 451, () => auth.removeAccount(), 'Você possui estadias pendentes'],
    ['get', 202, () => auth.getAnonymizedEmailByCpf('52998224725'), 'CPF não cadastrado'],
  ] as const)('explains a refused %s, code %i', async (method, code, call, message) => {
    http[method].mockRejectedValue(refusal(code));
    expect(await messageOf(call())).toContain(message);
  });

  // EmailSignInService relies on this difference: a missing account leads to the sign-up form, a
  // backend in trouble doesn't.
  it('tells an address without an account from a backend in trouble', async () => {
    http.get.mockRejectedValue(refusal(202, 'User not found'));
    expect(await messageOf(auth.checkEmailExists('x@example.com'))).toBe(
      'Endereço de e-mail não encontrado.',
    );
    http.get.mockRejectedValue(new Error('no network'));
    expect(await messageOf(auth.checkEmailExists('x@example.com'))).toBe('Erro ao comunicar com o servidor');
  });

  // The scores sit on both sides of the limits: 19 is invalid, 20 to 79 too low, and 80 passes. A
  // null score passes as well, while a suggested correction is reported even at 95. The row
  // without a rating stands for a failed request.
  it.each([
    [{ score: 19 }, 'Endereço de e-mail inválido'],
    [{ score: 20 }, 'Pontuação do e-mail não é alta o suficiente'],
    [{ score: 79 }, 'Pontuação do e-mail não é alta o suficiente'],
    [{ score: 80 }, 'done'],
    [{ score: null }, 'done'],
    [{ score: 95, did_you_mean: 'ana@gmail.com' }, 'Você quis dizer ana@gmail.com?'],
    [undefined, 'Não foi possível validar o e-mail.'],
  ])('judges an address rated %j', async (rating, message) => {
    emailCheck.mockReturnValue(rating ? of(rating) : throwError(() => new Error('no network')));
    expect(await messageOf(auth.checkEmailDeliverability('a+b@x.com'))).toContain(message);
    // The address has to be encoded: a bare + in a query is commonly read as a space, and another
    // address would be rated.
    expect(emailCheck.mock.lastCall?.[0]).toContain('/verify?email=a%2Bb%40x.com&api_key=');
  });
});
