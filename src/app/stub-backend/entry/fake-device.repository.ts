/*
 * Describes one fixed web device that is already registered, so the device checks at entry pass
 * without a page of their own. The id and the info come from two shared constants, which keeps the
 * answers about the current and the registered device in agreement. Only the landing page flag
 * changes during a run.
 */
import { Injectable } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { DeviceInfo } from '../../entry/records/device-info';
import { DeviceStatus, DeviceUpdateCheck } from '../../entry/records/device-status';
import { DeviceFailure } from '../../entry/records/device.failure';
import { RegisteredDevice } from '../../entry/records/registered-device';
import { DeviceRepository } from '../../entry/repositories/device.repository';

/**
 * Both getDeviceId and getRegisteredDevice give this id, so comparing the two finds the same
 * device, in line with isSameDevice below.
 */
const DEVICE_ID = 'DeviceId123';

/** A browser, as far as the app can tell. */
const DEVICE: DeviceInfo = {
  uuid: 'uuid123',
  manufacturer: 'manufacturer123',
  model: 'model123',
  platform: 'web',
  osVersion: 'osVersion123',
  name: 'Modelo simplificado',
};

@Injectable({ providedIn: 'root' })
export class FakeDeviceRepository extends DeviceRepository {
  /**
   * Lives in memory only: a reload builds a new instance, and the landing page counts as not yet
   * passed.
   */
  private hasPassedTheLandingPage = false;

  override async getDeviceId(): Promise<string> {
    return DEVICE_ID;
  }

  override async getDeviceInfo(): Promise<DeviceInfo> {
    return DEVICE;
  }

  override async registerDevice(): Promise<Either<DeviceFailure, void>> {
    return Right();
  }

  override async changeRegisteredDevice(): Promise<Either<DeviceFailure, void>> {
    return Right();
  }

  override async getRegisteredDevice(): Promise<Either<DeviceFailure, RegisteredDevice>> {
    return Right({ deviceId: DEVICE_ID, deviceInfo: DEVICE });
  }

  override async getDeviceStatus(): Promise<Either<DeviceFailure, DeviceStatus>> {
    return Right({
      isAbleToChange: true,
      isSameDevice: true,
      needsToCreateDevice: false,
      methodToCall: 'update',
    });
  }

  override async shouldShowDeviceUpdatePage(): Promise<DeviceUpdateCheck> {
    return { status: false };
  }

  override async hasGrantedNotifications(): Promise<boolean> {
    return true;
  }

  /**
   * False goes together with hasGrantedNotifications being true: permission that is already
   * granted need not be asked for.
   */
  override async shouldAskUserForPermission(): Promise<boolean> {
    return false;
  }

  override async askDevicePermissionToUseNotification(): Promise<undefined> {
    // There is nothing to ask.
  }

  override denyNotifications(): void {
    // Nobody sends any.
  }

  override async appHasAlreadyPassedThroughTheLandingPage(): Promise<boolean> {
    return this.hasPassedTheLandingPage;
  }

  override async setAppPassedTheLandingPage(): Promise<void> {
    this.hasPassedTheLandingPage = true;
  }
}
