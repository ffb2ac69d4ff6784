import { PermissionState, PluginListenerHandle, registerPlugin } from '@capacitor/core';
import { AnalyticsProperties } from './analytics.repository';

/** What the phone's project offers of CleverTap under this name. Where it offers nothing, every call is refused. */
export interface CleverTapPlugin {
  getProfileId(): Promise<{ readonly id: string }>;
  recordEvent(event: { name: string; properties: AnalyticsProperties }): Promise<void>;
  recordCharge(charge: {
    details: AnalyticsProperties;
    items: readonly AnalyticsProperties[];
  }): Promise<void>;
  setProfile(profile: AnalyticsProperties): Promise<void>;
  login(profile: AnalyticsProperties): Promise<void>;
  incrementProfileValue(increment: { key: string; by: number }): Promise<void>;
  setPushToken(push: { token: string }): Promise<void>;
  setLocation(position: { latitude: number; longitude: number }): Promise<void>;

  /** `backgroundUpdate` is the position while the app is closed. */
  checkPermissions(): Promise<{ readonly backgroundUpdate: PermissionState }>;
  requestPermissions(): Promise<unknown>;
  initGeofence(): Promise<void>;
  addListener(event: string, listener: (payload: object) => void): Promise<PluginListenerHandle>;
}

export const cleverTapPlugin = registerPlugin<CleverTapPlugin>('CleverTap');
