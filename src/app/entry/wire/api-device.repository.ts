import { Injectable } from '@angular/core';
import { Device } from '@capacitor/device';
import { DeviceRepository } from '../repositories/device.repository';

@Injectable({ providedIn: 'root' })
export class ApiDeviceRepository extends DeviceRepository {
  override async getDeviceId(): Promise<string> {
    return (await Device.getId()).identifier;
  }
}
