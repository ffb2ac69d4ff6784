/*
 * Binds the account to a phone at the backend and looks after the notification permission and the
 * push token that go with it. The start asks shouldShowDeviceUpdatePage, which reads the device
 * status, binds this phone if the account has none, and reports the former phone if another one is
 * bound. The notification methods combine the user's consent, the push registration and a stored
 * time. In a browser the checks and the permission request end early. Requests to the devices
 * address report failure as a Left, whereas the yes-or-no methods turn it into an answer that lets
 * the user go on.
 */
import { Injectable, inject } from '@angular/core';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { MarketingPush } from '../../core/device/marketing-push';
import { PhoneIdentity } from '../../core/device/phone-identity';
import { Either, Left, Right } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt, attemptAnswer } from '../../core/errors/attempt';
import { ServerError } from '../../core/errors/server-error';
import { ServerErrorCode } from '../../core/errors/server-error-code';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { pathSegment } from '../../core/http/path-segment';
import { StorageRepository } from '../../core/storage/storage.repository';
import { DeviceInfo } from '../records/device-info';
import { DeviceStatus, DeviceUpdateCheck } from '../records/device-status';
import { DeviceFailure, DeviceFailureType } from '../records/device.failure';
import { RegisteredDevice } from '../records/registered-device';
import { DeviceRepository, NotificationPermissionResult } from '../repositories/device.repository';
import { NotificationConsentService } from '../services/notification-consent.service';
import { PushRegistration } from './push-registration';

/**
 * Sent when a phone is bound, and received, with an enable flag, when the phones are listed.
 */
interface DeviceBody {
  readonly deviceId: string;
  readonly extraInfo: DeviceInfo;
}

/**
 * Both details and extraInfo may be missing, so the former phone can be unknown.
 */
interface DeviceStatusApiRecord extends Pick<
  DeviceStatus,
  'isAbleToChange' | 'isSameDevice' | 'needsToCreateDevice'
> {
  readonly details?: { readonly extraInfo?: DeviceInfo };
}

const DEVICES_URL = `${environment.apiBaseURL}/devices`;

/**
 * Reading the bound phone shares this mapping, so a failed read also ends in one of these two
 * failures.
 */
function refusalOfRegistration({ errorType }: ServerError): DeviceFailure {
  // For devices the backend's code 85 has a meaning of its own.
  const isTaken = errorType === ServerErrorCode.stayStatusNotFailureError;
  return new DeviceFailure(
    isTaken ? DeviceFailureType.userAlreadyHaveDaviceRegistered : DeviceFailureType.failToRegisterDevice,
  );
}

@Injectable({ providedIn: 'root' })
export class ApiDeviceRepository extends DeviceRepository {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly consent = inject(NotificationConsentService);
  private readonly http = inject(CustomHttpClient);
  private readonly marketing = inject(MarketingPush);
  private readonly phone = inject(PhoneIdentity);
  private readonly push = inject(PushRegistration);
  private readonly storage = inject(StorageRepository);

  override getDeviceId(): Promise<string> {
    return this.phone.id();
  }

  override async getDeviceInfo(): Promise<DeviceInfo> {
    const [uuid, info] = await Promise.all([this.phone.id(), this.phone.info()]);
    const { manufacturer, model, platform, osVersion } = info;
    // The model serves as the name as well, so a phone registered from here doesn't arrive
    // nameless.
    return { uuid, manufacturer, model, platform, osVersion, name: model };
  }

  override registerDevice(): Promise<Either<DeviceFailure, void>> {
    return attempt(async () => {
      // If the backend refuses, this throws, and neither the event nor the push registration below
      // happens.
      await this.http.post({ url: DEVICES_URL, data: await this.thisDevice() });
      void this.analytics.trackEvent('[device]_create');
      await this.push.registerForNotifications();
    }, refusalOfRegistration);
  }

  override changeRegisteredDevice(): Promise<Either<DeviceFailure, void>> {
    return attempt(async () => {
      // The backend reads this text as: the former phone's push token is void.
      await this.http.put({ url: DEVICES_URL, data: { ...(await this.thisDevice()), tokenId: 'null' } });
      void this.analytics.trackEvent('[device]_update');
    }, refusalOfRegistration);
  }

  override getRegisteredDevice(): Promise<Either<DeviceFailure, RegisteredDevice>> {
    return attemptAnswer(async () => {
      const answer = await this.http.get<{ data: readonly (DeviceBody & { readonly enable: boolean })[] }>({
        url: DEVICES_URL,
      });
      // The list may hold disabled phones too; the first enabled one counts, wherever it stands.
      const bound = answeredData(answer).find(({ enable }) => enable);
      // Having no phone is an answer of its own, returned as a Left so that it doesn't pass
      // through refusalOfRegistration.
      if (!bound) return Left(new DeviceFailure(DeviceFailureType.deviceNotFound));
      const { deviceId, extraInfo } = bound;
      // With || an empty name is replaced too: '' and the model 'iPhone 12' give 'iPhone 12'. With
      // ?? the empty text would stay.
      return Right({ deviceId, deviceInfo: { ...extraInfo, name: extraInfo.name || extraInfo.model } });
    }, refusalOfRegistration);
  }

  override getDeviceStatus(): Promise<Either<DeviceFailure, DeviceStatus>> {
    return attempt(
      async () => {
        // The id has to stay one segment of the path: a/b becomes a%2Fb.
        const url = `${DEVICES_URL}/${pathSegment(await this.getDeviceId())}`;
        const answer = await this.http.get<{ data: DeviceStatusApiRecord }>({ url });
        const { isAbleToChange, isSameDevice, needsToCreateDevice, details } = answeredData(answer);
        // Follows from needsToCreateDevice alone; isSameDevice plays no part in it.
        const methodToCall = needsToCreateDevice ? 'create' : 'update';
        const previousDevice = details?.extraInfo;
        return { isAbleToChange, isSameDevice, needsToCreateDevice, methodToCall, previousDevice };
      },
      () => new DeviceFailure(DeviceFailureType.failToGetDeviceStatus),
    );
  }

  override async shouldShowDeviceUpdatePage(): Promise<DeviceUpdateCheck> {
    if (await this.isBrowser()) return { status: false };
    const answer = await this.getDeviceStatus();
    // An unknown status counts as nothing to ask, so a failing backend doesn't hold the user up at
    // the start.
    if (answer.isLeft()) return { status: false };

    const { needsToCreateDevice, isSameDevice, previousDevice } = answer.extract();
    // Not awaited, so the answer doesn't wait for the registration. A refusal comes back as a Left
    // that nobody reads here; a later check registers again if the backend still asks for it.
    if (needsToCreateDevice) void this.registerDevice();
    // An account without a phone comes with isSameDevice true, so it is bound without a question.
    // Only false opens the page.
    return isSameDevice ? { status: false } : { status: true, previousDevice };
  }

  override async hasGrantedNotifications(): Promise<boolean> {
    // Consent can also be unknown, which counts as not granted here.
    return (await this.consent.isGiven()) === true;
  }

  override async shouldAskUserForPermission(): Promise<boolean> {
    if (await this.isBrowser()) return false;
    const isGiven = await this.consent.isGiven();
    // Runs at each check while consent is given, which is how a token the backend hasn't taken yet
    // gets sent again.
    if (isGiven) await this.push.registerForNotifications();
    // Goes on only after a definite no. Given consent needs no question, and an unknown one, where
    // the phone can't tell, allows none.
    if (isGiven !== false) return false;
    // Nothing stored means never asked. Only the presence of the time counts, not its age, and
    // this method doesn't write it.
    return (await this.storage.getStorage('lastTimeAskedAboutNotification')).isLeft();
  }

  override async askDevicePermissionToUseNotification(): Promise<NotificationPermissionResult | undefined> {
    if (await this.isBrowser()) return undefined;
    const answer = await this.consent.ask();
    // Not awaited, so the user's answer is returned without waiting for the token to be sent.
    if (answer === 'granted') void this.push.registerForNotifications();
    return answer;
  }

  override denyNotifications(): void {
    this.marketing.allow(false);
  }

  override async appHasAlreadyPassedThroughTheLandingPage(): Promise<boolean> {
    const preferences = await this.storage.read('devicePreferences');
    // Missing preferences, as on a first start, count as not passed.
    return preferences?.thisDeviceHasAlreadyPassedThroughTheLandingPage === true;
  }

  override async setAppPassedTheLandingPage(): Promise<void> {
    // The stored preferences are spread in first, so the others survive the write and the flag
    // wins over an older value. Spreading undefined adds nothing, so a first write works as well.
    await this.storage.setStorage('devicePreferences', {
      ...(await this.storage.read('devicePreferences')),
      thisDeviceHasAlreadyPassedThroughTheLandingPage: true,
    });
  }

  private async thisDevice(): Promise<DeviceBody> {
    const [deviceId, extraInfo] = await Promise.all([this.getDeviceId(), this.getDeviceInfo()]);
    return { deviceId, extraInfo };
  }

  private async isBrowser(): Promise<boolean> {
    return (await this.phone.info()).platform === 'web';
  }
}
