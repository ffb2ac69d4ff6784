/*
 * Checks ApiVantroAuthService against a fake HTTP client and a fake plate repository. A test
 * scripts what an HTTP method answers, calls the service, then looks at the Either it returns and
 * at the requests the fake recorded. The fakes are shared by the tests and reset before each one,
 * so that a scripted answer doesn't leak into the next. Who is signed in is decided by the user
 * put into StubState.
 */
import { TestBed } from '@angular/core/testing';
import { answer, fakeHttp, refusal } from '../../../testing/fake-http';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { StorageRepository } from '../../core/storage/storage.repository';
import { stubUser } from '../../stub-backend/accounts/stub-account';
import { StubState } from '../../stub-backend/stub-state';
import { CreateUserDto } from '../records/registration';
import { VehicleRepository } from '../repositories/vehicle.repository';
import { ApiVantroAuthService } from './api-vantro-auth.service';

/**
 * CPF and phone are written with punctuation on purpose: the test of the request body expects bare
 * digits.
 */
const newUser: CreateUserDto = {
  email: 'ana+carro@example.com',
  cpf: '529.982.247-25',
  fullName: 'Ana Maria Souza',
  licensePlate: 'ABC1D23',
  phoneNumber: '(11) 98765-4321',
  acceptedPromotionalEmailsTerms: true,
  captchaToken: 'captcha',
  referralCode: false,
  loginMethod: 'EMAIL_PASS',
  discountId: null,
  discountCode: null,
  currentDate: new Date('2027-01-02T12:00:00Z'),
};

describe('ApiVantroAuthService', () => {
  const http = fakeHttp();
  const createPlate = vi.fn();
  let service: ApiVantroAuthService;

  // Cuts scheme and host off the recorded addresses, so the expectations don't depend on the
  // configured base address.
  const addressesOf = (method: 'get' | 'patch'): string[] =>
    http[method].mock.calls.map(([{ url }]) => (url as string).replace(/^https:\/\/[^/]+/, ''));

  beforeEach(() => {
    // By default a request succeeds with no data; tests that need a body or a refusal override
    // this.
    Object.values(http).forEach((method) => method.mockReset().mockResolvedValue(answer(undefined)));
    // Plate registration fails unless a test says otherwise, which lets the first test prove that
    // such a failure leaves the new account a success.
    createPlate.mockReset().mockRejectedValue(new Error('no network'));
    TestBed.configureTestingModule({
      providers: [
        { provide: CustomHttpClient, useValue: http },
        { provide: VehicleRepository, useValue: { createPlate } },
      ],
    });
    // Injected after the module is configured, because providers can't be replaced once something
    // has been injected.
    service = TestBed.inject(ApiVantroAuthService);
  });

  it('creates an account, whatever becomes of its terms and its first plate', async () => {
    expect((await service.createUser(newUser)).isRight()).toBe(true);

    expect(http.post.mock.lastCall?.[0].data).toEqual({
      document: '52998224725',
      email: 'ana+carro@example.com',
      phoneNumber: '11987654321',
      nickname: 'Ana',
      name: 'Ana Maria Souza',
      captchaToken: 'captcha',
      referralCode: false,
      acceptedPromotionalEmailsTerms: true,
      loginMethod: 'EMAIL_PASS',
      discountId: null,
      discountCode: null,
      currentDate: '2027-01-02T12:00:00.000Z',
    });
    // Can be checked right away: NewAccountSteps doesn't wait for the plate's result, but it has
    // made the call by the time createUser resolves.
    expect(createPlate.mock.lastCall?.[0].getOrCrash()).toBe('ABC1D23');
  });

  // Code 999 stands for one without a text of its own. The general text goes on after the part
  // quoted here, hence the match by stringContaining.
  it.each([
    [435, 'Falha na validação do captcha. Por favor, tente novamente.'],
    [506, 'Este celular já está cadastrado em outra conta. Use um celular diferente.'],
    [999, 'Falha ao criar seu usuário.'],
  ])('explains refusal %i of a new account', async (code, message) => {
    http.post.mockRejectedValue(refusal(code));
    const refused = await service.createUser(newUser);
    expect(refused.extract()).toEqual({ message: expect.stringContaining(message) });
    // A refused account must stop before the steps that follow creation.
    expect(createPlate).not.toHaveBeenCalled();
  });

  it('asks about inputs in a form that arrives whole', async () => {
    http.get.mockResolvedValue(answer({ isCpfAvailable: true, isEmailAvailable: false }));
    // A blank CPF is left out of the query, as the first expected address below shows.
    const available = await service.getAvailableUserInfoToRegister({ cpf: ' ', email: 'a+b@x.com' });
    expect(available.extract()).toEqual({
      isCpfAvailable: true,
      isEmailAvailable: false,
      isCpfInformed: true,
      isEmailInformed: true,
    });
    await service.getAvailableUserInfoToRegister({ cpf: '529.982.247-25' });
    await service.getAvailableUserInfoToRegister({});
    // Only the requested address matters here; the scripted answer has no phone in it.
    await service.checkEmailExists('a+b@x.com');

    // The plus sign must arrive as %2B, since a bare one in a query is commonly read as a space.
    // With no inputs, the address has no question mark either.
    expect(addressesOf('get')).toEqual([
      '/user/can-register?email=a%2Bb%40x.com',
      '/user/can-register?cpf=52998224725',
      '/user/can-register',
      '/user/phone/anonymized/a%2Bb%40x.com',
    ]);
  });

  it('shows of a phone what the backend reveals', async () => {
    // Without its asterisks '*********21' leaves '21', which is then set into the fixed mask.
    http.get.mockResolvedValue(answer({ phoneAnonymous: '*********21' }));
    expect((await service.checkEmailExists('ana@example.com')).extract()).toEqual({
      phoneAnonymous: '(**) *****-**21',
    });
  });

  // An empty e-mail stops a 'password' request before it is sent, but not an 'account' one, so a
  // single PATCH address is recorded.
  it('asks for no code when it has nowhere to send it', async () => {
    const refused = await service.resendVerificationCode('password', '', 'sms');
    expect(refused.isLeft()).toBe(true);
    expect(http.patch).not.toHaveBeenCalled();

    http.patch.mockResolvedValue(answer({ token: 'ticket' }));
    expect((await service.resendVerificationCode('account', '', 'sms')).extract()).toEqual({
      token: 'ticket',
    });
    expect(addressesOf('patch')).toEqual(['/user/confirmation/account']);
  });

  describe('the current user', () => {
    const profile = { id: '7', email: 'ana@example.com', name: 'Ana Souza', heavyUser: null };

    it('is kept for a start without a network', async () => {
      TestBed.inject(StubState).user = stubUser('ana@example.com');
      http.get.mockResolvedValue(answer(profile));

      const user = (await service.getCurrentUser()).extract();
      // The null heavyUser of the profile comes out as an empty list, and the stored copy must
      // equal the user that was returned.
      expect(user).toMatchObject({ id: '7', updated: true, registeredWithEmail: true, heavyUser: [] });
      expect((await TestBed.inject(StorageRepository).getStorage('currentUser')).extract()).toEqual(user);
    });

    // In the first row the backend does answer a profile, so the missing sign-in alone makes it
    // fail. Only the row with a backend refusal has a code to report.
    it.each([
      ['nobody is signed in', false, answer(profile), undefined],
      ['the backend answers a web page', true, { status: 200, data: '<html>' }, undefined],
      ['the backend knows no such user', true, refusal(202), 202],
    ])('is missing when %s', async (_, isSignedIn, response, internalCode) => {
      const track = vi.spyOn(TestBed.inject(AnalyticsRepository), 'trackEvent');
      if (isSignedIn) TestBed.inject(StubState).user = stubUser('ana@example.com');
      // The rows mix answers and refusals; status 400 tells which of them has to be thrown instead
      // of returned.
      http.get.mockImplementation(async () => {
        if ((response as { status: number }).status === 400) throw response;
        return response;
      });

      expect((await service.getCurrentUser()).extract()).toMatchObject({ internalCode });
      const firebase = isSignedIn
        ? { uid: '123', emailVerified: true, providerIds: ['password'] }
        : undefined;
      expect(track).toHaveBeenCalledExactlyOnceWith('[debug]_user_not_found', { firebase });
      // Nothing may be stored for a user who couldn't be established.
      expect((await TestBed.inject(StorageRepository).getStorage('currentUser')).isLeft()).toBe(true);
    });
  });
});
