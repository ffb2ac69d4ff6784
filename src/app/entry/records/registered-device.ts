import { DeviceInfo } from './device-info';

/** The phone that the backend has bound to the account. */
export interface RegisteredDevice {
  readonly deviceId: string;
  readonly deviceInfo: DeviceInfo;
}
