/** The phone, as the backend knows it. */
export abstract class DeviceRepository {
  abstract getDeviceId(): Promise<string>;
}
