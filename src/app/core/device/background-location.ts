/*
 * Passes CleverTap's geofence events to one callback and feeds its location updates back to it.
 * Permission is asked for and read in separate calls: askForPermission() gives no answer, so call
 * permission() afterwards to learn it.
 */
import { Injectable } from '@angular/core';
import { PermissionState } from '@capacitor/core';
import { cleverTapPlugin } from '../analytics/clever-tap-plugin';

export type GeofenceEvent = 'initialized' | 'entered' | 'exited';

const LISTENERS: Readonly<Record<GeofenceEvent, string>> = {
  initialized: 'geofenceInitializedListener',
  entered: 'geofenceEnteredListener',
  exited: 'geofenceExitedListener',
};

/** The position while the app is closed. CleverTap holds its permission and knows the areas to watch. */
@Injectable({ providedIn: 'root' })
export class BackgroundLocation {
  async permission(): Promise<PermissionState> {
    return (await cleverTapPlugin.checkPermissions()).backgroundUpdate;
  }

  async askForPermission(): Promise<void> {
    await cleverTapPlugin.requestPermissions();
  }

  async startGeofences(onEvent: (event: GeofenceEvent, payload: object) => void): Promise<void> {
    await cleverTapPlugin.initGeofence();
    // Listeners are added one after another, once initGeofence() has resolved; if one fails, the
    // rest aren't added. The callback gets the short key, such as 'entered', not the plugin's
    // listener name.
    for (const [event, listener] of Object.entries(LISTENERS)) {
      await cleverTapPlugin.addListener(listener, (payload) => onEvent(event as GeofenceEvent, payload));
    }
    await cleverTapPlugin.addListener('locationUpdateListener', (position) => {
      void cleverTapPlugin.setLocation(position as { latitude: number; longitude: number });
    });
  }
}
