/*
 * Checks which steps `open` takes, and in what order, for three answers about the installed apps:
 * one app, none, and a failed question. Stubs for the modal, the browser and the navigation each
 * push a word to `taken`, which is then compared with the expected steps. The platform isn't
 * stubbed, so Capacitor reports the web and the branch for Android stays out of play.
 */
import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { InstalledNavigationApps, NavigationApps } from '../../core/device/navigation-apps';
import { SystemBrowser } from '../../core/device/system-browser';
import { ModalController } from '../../ui/modal/modal-controller';
import { RouteToPlaceService } from './route-to-place.service';

const target = { address: 'Rua A & B, 1', latitude: '-23.5', longitude: '-46.6', parkId: '213' };
const none = { waze: false, googleMaps: false, appleMaps: false };

describe('The way to a place', () => {
  it.each([
    ['offers the navigation apps of the phone', async () => ({ ...none, waze: true }), ['offer']],
    ["is the phone's own map when it has none", async () => none, ['geo', 'home-main']],
    [
      "is the phone's own map when it doesn't tell",
      () => Promise.reject(new Error('no')),
      ['geo', 'home-main'],
    ],
  ])('%s', async (_case, installed: () => Promise<InstalledNavigationApps>, steps) => {
    const taken: string[] = [];
    const offer = { present: async () => void taken.push('offer') };
    vi.spyOn(TestBed.inject(NavigationApps), 'installed').mockImplementation(installed);
    vi.spyOn(TestBed.inject(ModalController), 'create').mockResolvedValue(offer as never);
    // `push` returns the new length, so the comparison yields the `true` that a navigation
    // resolves to.
    vi.spyOn(TestBed.inject(NavController), 'navigateRoot').mockImplementation(
      async (page) => taken.push(String(page)) > 0,
    );
    const open = vi
      .spyOn(TestBed.inject(SystemBrowser), 'open')
      .mockImplementation(() => void taken.push('geo'));

    await TestBed.inject(RouteToPlaceService).open(target, {});
    expect(taken).toEqual(steps);
    // The ampersand of the address has to arrive as %26, or it would end the `q` parameter early.
    if (steps[0] === 'geo') expect(open).toHaveBeenCalledWith('geo:-23.5, -46.6?q=Rua%20A%20%26%20B%2C%201');
  });
});
