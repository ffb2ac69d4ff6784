import { DeviceInfo } from './device-info';

/** How this phone stands to the account: each account is bound to one phone. */
export interface DeviceStatus {
  readonly isAbleToChange: boolean;
  readonly isSameDevice: boolean;
  /** No phone is bound yet. */
  readonly needsToCreateDevice: boolean;
  readonly methodToCall: 'create' | 'update';
  /** The phone that is bound now. */
  readonly previousDevice?: DeviceInfo;
}

export interface DeviceUpdateCheck {
  /** True when the account is bound to another phone: the user is to say whether this one takes its place. */
  readonly status: boolean;
  readonly previousDevice?: DeviceInfo;
}
