import { Either } from '../../core/either/either';
import { DeviceInfo } from '../records/device-info';
import { DeviceStatus, DeviceUpdateCheck } from '../records/device-status';
import { DeviceFailure } from '../records/device.failure';
import { RegisteredDevice } from '../records/registered-device';

export type NotificationPermissionResult = 'granted' | 'denied';

/** The phone: what it is, whether the account is bound to it, and what it may show. No operation throws. */
export abstract class DeviceRepository {
  abstract getDeviceId(): Promise<string>;
  abstract getDeviceInfo(): Promise<DeviceInfo>;

  /** Binds the account to this phone. */
  abstract registerDevice(): Promise<Either<DeviceFailure, void>>;
  /** Moves the account from another phone to this one. */
  abstract changeRegisteredDevice(): Promise<Either<DeviceFailure, void>>;
  abstract getRegisteredDevice(): Promise<Either<DeviceFailure, RegisteredDevice>>;
  abstract getDeviceStatus(): Promise<Either<DeviceFailure, DeviceStatus>>;
  /** Also binds an account that has no phone yet. */
  abstract shouldShowDeviceUpdatePage(): Promise<DeviceUpdateCheck>;

  abstract hasGrantedNotifications(): Promise<boolean>;
  /** Whether the page that asks for notifications is due; it is offered once. */
  abstract shouldAskUserForPermission(): Promise<boolean>;
  /** Asks the user, with help where the phone doesn't ask any more. Nothing in a browser. */
  abstract askDevicePermissionToUseNotification(): Promise<NotificationPermissionResult | undefined>;
  /** Tells the service that sends marketing messages that the user wants none. */
  abstract denyNotifications(): void;

  abstract appHasAlreadyPassedThroughTheLandingPage(): Promise<boolean>;
  abstract setAppPassedTheLandingPage(): Promise<void>;
}
