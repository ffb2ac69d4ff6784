import { Injectable } from '@angular/core';
import { Capacitor, PermissionState } from '@capacitor/core';
import { Geolocation } from '@capacitor/geolocation';
import { Position } from '../../parks/records/position';

const DENIED_ON_PHONE = 'Location permission request was denied.';
const DENIED_IN_BROWSER = 1;

/** A browser that is asked again at once may wait for the driver to move before it answers. */
const JUST_NOW_MS = 5000;

function isDenial(error: unknown): boolean {
  const { code, message } = error as { code?: unknown; message?: unknown };
  return message === DENIED_ON_PHONE || (!Capacitor.isNativePlatform() && code === DENIED_IN_BROWSER);
}

/** The user doesn't let the app know where they are. */
export class PositionDenied extends Error {}

/** The position service of the phone, or of the browser. */
@Injectable({ providedIn: 'root' })
export class PhonePosition {
  async permission(): Promise<PermissionState> {
    return (await Geolocation.checkPermissions()).location;
  }

  /** Asks the user, if the phone still lets the app ask. A browser asks when a position is wanted. */
  async askForPermission(): Promise<PermissionState> {
    if (Capacitor.isNativePlatform()) {
      return (await Geolocation.requestPermissions({ permissions: ['coarseLocation', 'location'] })).location;
    }
    try {
      await this.current();
      return 'granted';
    } catch (error) {
      return error instanceof PositionDenied ? 'denied' : this.permission();
    }
  }

  /** As exactly as the phone can tell. Throws `PositionDenied` without the permission. */
  async current(): Promise<Position> {
    try {
      const { coords } = await Geolocation.getCurrentPosition({
        enableHighAccuracy: true,
        maximumAge: JUST_NOW_MS,
      });
      return new Position(coords);
    } catch (error) {
      throw isDenial(error) ? new PositionDenied() : error;
    }
  }
}
