/*
 * Exercises ApiDeviceRepository with the phone, the permission, the marketing push and the HTTP
 * client faked, while storage, consent and push registration are the injected ones. Tests steer it
 * by changing the shared phone object or the answers of the fakes. They then check both the
 * returned value and the requests that went out, since several methods start work their result
 * doesn't mention.
 */
import { TestBed } from '@angular/core/testing';
import { answer, fakeHttp, refusal } from '../../../testing/fake-http';
import { MarketingPush } from '../../core/device/marketing-push';
import { NotificationPermission } from '../../core/device/notification-permission';
import { PhoneIdentity } from '../../core/device/phone-identity';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { StorageRepository } from '../../core/storage/storage.repository';
import { DeviceFailureType } from '../records/device.failure';
import { ApiDeviceRepository } from './api-device.repository';

/**
 * The empty name lets a test see the model take its place.
 */
const oldPhone = {
  uuid: 'old',
  manufacturer: 'Apple',
  model: 'iPhone 12',
  platform: 'ios',
  osVersion: '19',
  name: '',
};

describe('ApiDeviceRepository', () => {
  let http: ReturnType<typeof fakeHttp>;
  let devices: ApiDeviceRepository;
  let storage: StorageRepository;
  // The faked phone hands out this very object, so setting platform in a test changes what the
  // repository sees. beforeEach sets it back to android.
  const phone = { platform: 'android', manufacturer: 'Acme', model: 'One', osVersion: '17' };
  const permission = {
    current: vi.fn(async () => ({ receive: 'granted', display: 'granted' })),
    pushToken: async () => 'push:token',
  };
  // Lists the requested addresses in order, without scheme and host, so that expectations don't
  // depend on the environment's host.
  const paths = (method: 'get' | 'post' | 'put' | 'patch'): string[] =>
    http[method].mock.calls.map(([{ url }]) => String(url).replace(/^https:\/\/[^/]+/, ''));

  beforeEach(() => {
    phone.platform = 'android';
    // A new fake for each test, so calls counted in one don't show up in the next.
    http = fakeHttp();
    TestBed.configureTestingModule({
      providers: [
        { provide: CustomHttpClient, useValue: http },
        { provide: MarketingPush, useValue: { reach: vi.fn(), allow: vi.fn() } },
        { provide: NotificationPermission, useValue: permission },
        { provide: PhoneIdentity, useValue: { id: async () => 'a/b', info: async () => phone } },
      ],
    });
    devices = TestBed.inject(ApiDeviceRepository);
    storage = TestBed.inject(StorageRepository);
  });

  it.each([
    {
      account: 'bound to this phone',
      isSameDevice: true,
      needsToCreateDevice: false,
      asks: false,
      binds: false,
    },
    { account: 'without a phone', isSameDevice: true, needsToCreateDevice: true, asks: false, binds: true },
    {
      account: 'bound to another phone',
      isSameDevice: false,
      needsToCreateDevice: false,
      asks: true,
      binds: false,
    },
  ])('an account $account: asks $asks, binds $binds', async ({ asks, binds, ...status }) => {
    // The former phone is part of every answer, even where nothing is asked. The expected {
    // status: false } thus also shows that it is left out then.
    http.get.mockResolvedValue(answer({ ...status, details: { extraInfo: oldPhone } }));
    const check = await devices.shouldShowDeviceUpdatePage();

    expect(check).toEqual(asks ? { status: true, previousDevice: oldPhone } : { status: false });
    // The id a/b has to arrive as a%2Fb, or its slash would split the path.
    expect(paths('get')).toEqual(['/devices/a%2Fb']);
    // The check doesn't wait for the registration it starts, so the request may show up only after
    // the answer.
    await vi.waitFor(() => expect(paths('post')).toEqual(binds ? ['/devices'] : []));
  });

  it('lets the user on when the backend fails, and asks nothing in a browser', async () => {
    http.get.mockRejectedValue(refusal(1));
    expect(await devices.shouldShowDeviceUpdatePage()).toEqual({ status: false });

    phone.platform = 'web';
    expect(await devices.shouldShowDeviceUpdatePage()).toEqual({ status: false });
    // The one call is from the Android check above; the browser check added none.
    expect(http.get).toHaveBeenCalledOnce();
    expect(await devices.shouldAskUserForPermission()).toBe(false);
    expect(await devices.askDevicePermissionToUseNotification()).toBeUndefined();
    expect(http.patch).not.toHaveBeenCalled();
  });

  it('tells the phone that is bound, or why none is', async () => {
    // The disabled record stands first, so taking the first record instead of the enabled one
    // would fail here.
    const records = [
      { deviceId: 'x', enable: false },
      { deviceId: 'old', enable: true, extraInfo: oldPhone },
    ];
    // Two answers for two reads: the first list holds an enabled phone, the second is empty and
    // leads to deviceNotFound.
    http.get.mockResolvedValueOnce(answer(records)).mockResolvedValueOnce(answer([]));
    expect((await devices.getRegisteredDevice()).extract()).toMatchObject({
      deviceInfo: { name: 'iPhone 12' },
    });
    expect((await devices.getRegisteredDevice()).extract()).toMatchObject({
      type: DeviceFailureType.deviceNotFound,
    });

    // Code 85 has to come out as the failure for an account that already has a phone, not as the
    // general one.
    http.put.mockRejectedValue(refusal(85));
    expect((await devices.changeRegisteredDevice()).extract()).toMatchObject({
      type: DeviceFailureType.userAlreadyHaveDaviceRegistered,
    });
  });

  it('sends the push token until the backend has taken it', async () => {
    // Stands for one start of the app: permission is granted, so nothing is asked, but the token
    // is sent if need be. The timer lets pending promise work finish before the next start.
    const start = async (): Promise<void> => {
      expect(await devices.shouldAskUserForPermission()).toBe(false);
      await new Promise((resolve) => setTimeout(resolve));
    };
    // The first start gets a 204 with an empty body, which doesn't count as taken, so no token is
    // stored. The second start sends it again and the third has nothing left to send: three
    // starts, two requests.
    http.patch.mockResolvedValueOnce({ status: 204, data: '' });
    await start();
    expect((await storage.getStorage('pushToken')).isLeft()).toBe(true);
    await start();
    await start();
    expect(paths('patch')).toEqual(['/devices?tokenId=push:token', '/devices?tokenId=push:token']);
  });

  it('offers notifications once, and not where the phone can’t tell', async () => {
    // An error while reading the permission must not be taken for a refusal, or the user would be
    // asked.
    permission.current.mockRejectedValueOnce(new Error('no service'));
    expect(await devices.shouldAskUserForPermission()).toBe(false);

    permission.current.mockResolvedValue({ receive: 'granted', display: 'prompt' });
    expect(await devices.shouldAskUserForPermission()).toBe(true);
    // A stored time is enough to stop the question, however long ago it was.
    await storage.setStorage('lastTimeAskedAboutNotification', new Date().toISOString());
    expect(await devices.shouldAskUserForPermission()).toBe(false);
  });
});
