/*
 * Checks how flags and typed values are read from remote config. The first cases put texts into a
 * fake store; the last swaps in the Firebase class, which must fall back to defaults without a
 * project.
 */
import { TestBed } from '@angular/core/testing';
import { FakeRemoteConfig } from '../../stub-backend/core/fake-remote-config';
import { FirebaseRemoteConfig } from './firebase-remote-config';
import { getRemoteConfigValue } from './get-remote-config-value';
import { isFeatureEnabled } from './is-feature-enabled';
import { RemoteConfig } from './remote-config';

describe('Remote config', () => {
  it('switches features by a key made of their name', async () => {
    TestBed.inject(FakeRemoteConfig).values.set('featureparkingIndicationBannerEnabled', 'false');
    expect(await isFeatureEnabled('parkingIndicationBanner')).toBe(false);
    // No value was set for this key, and the fake answers true for it.
    expect(await isFeatureEnabled('VehicleDebts')).toBe(true);
  });

  it.each([
    ['', true, true],
    ['TRUE', true, false],
    ['true', false, true],
    ['abc', 5, 5],
    ['7.5', 5, 7.5],
    ['b', 'a', 'b'],
  ])('reads "%s", with the default %s, as %s', async (text, fallback, value) => {
    TestBed.inject(FakeRemoteConfig).values.set('key', text);
    expect(await getRemoteConfigValue('key', fallback as string)).toBe(value);
  });

  it('has nothing published for a browser without a Firebase project', async () => {
    // Must come before the first inject of the test, because TestBed refuses overrides once its
    // injector exists.
    TestBed.overrideProvider(RemoteConfig, { useValue: new FirebaseRemoteConfig() });
    await TestBed.inject(RemoteConfig).refresh();
    expect(await isFeatureEnabled('VehicleDebts')).toBe(false);
    expect(await getRemoteConfigValue('key', 'default')).toBe('default');
  });
});
