import { Injectable } from '@angular/core';
import { DeviceRepository } from '../../entry/repositories/device.repository';

@Injectable({ providedIn: 'root' })
export class FakeDeviceRepository extends DeviceRepository {
  override getDeviceId = async (): Promise<string> => 'DeviceId123';
}
