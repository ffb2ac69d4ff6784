import { Environment } from '../../core/environment/environment';

/** What the app tells about the phone it runs on. */
export interface DeviceInfo {
  readonly uuid: string;
  readonly manufacturer: string;
  readonly model: string;
  readonly platform: Environment['platform'];
  readonly osVersion: string;
  readonly name: string;
}
