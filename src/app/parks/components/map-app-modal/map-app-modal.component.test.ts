import { ComponentFixture, TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { InstalledNavigationApps, NavigationApps } from '../../../core/device/navigation-apps';
import { SystemBrowser } from '../../../core/device/system-browser';
import { ModalController } from '../../../ui/modal/modal-controller';
import { MapAppModalComponent } from './map-app-modal.component';

const data = { address: 'Rua A & B, 1', latitude: '-23.5', longitude: '-46.6', parkId: '213' };

describe('the choice of a navigation app', () => {
  let opened: string[];
  let goHome: ReturnType<typeof vi.fn>;
  let track: ReturnType<typeof vi.fn>;

  beforeEach(() => {
    opened = [];
    goHome = vi.fn(async () => true);
    track = vi.fn(async () => undefined);
    vi.spyOn(TestBed.inject(SystemBrowser), 'open').mockImplementation((url) => void opened.push(url));
    vi.spyOn(TestBed.inject(ModalController), 'dismiss').mockResolvedValue(true);
    vi.spyOn(TestBed.inject(NavController), 'navigateRoot').mockImplementation(goHome as never);
    vi.spyOn(TestBed.inject(AnalyticsRepository), 'trackEvent').mockImplementation(track as never);
  });

  function offer(installed: () => Promise<InstalledNavigationApps>): ComponentFixture<MapAppModalComponent> {
    vi.spyOn(TestBed.inject(NavigationApps), 'installed').mockImplementation(installed);
    const modal = TestBed.createComponent(MapAppModalComponent);
    modal.componentRef.setInput('data', data);
    modal.autoDetectChanges();
    return modal;
  }

  it('hands the whole address to the app that was tapped', async () => {
    const modal = offer(async () => ({ waze: true, googleMaps: true, appleMaps: true }));
    await vi.waitFor(() => expect(modal.nativeElement.querySelector('button')).not.toBeNull());
    const buttons: HTMLButtonElement[] = [...modal.nativeElement.querySelectorAll('button')];
    expect(buttons.map(({ textContent }) => textContent.trim())).toEqual([
      'Apple Maps',
      'Google Maps',
      'Waze',
    ]);
    buttons.forEach((button) => button.click());
    expect(opened.map((url) => new URL(url).searchParams.get('q'))).toEqual(Array(3).fill(data.address));
    expect(track.mock.lastCall?.[1]).toMatchObject({ platform: 'waze-maps', parkId: '213' });
  });

  it.each([
    ['there is none', async () => ({ waze: false, googleMaps: false, appleMaps: false })],
    ['the phone does not tell', () => Promise.reject(new Error('no'))],
  ])(
    "leaves it to the phone's own map when %s",
    async (_case, apps: () => Promise<InstalledNavigationApps>) => {
      await offer(apps).componentInstance.ionViewDidEnter();
      expect(goHome).toHaveBeenCalledWith('home-main');
      expect(opened).toEqual(['geo:-23.5, -46.6?q=Rua%20A%20%26%20B%2C%201']);
      expect(track.mock.lastCall?.[1]).toMatchObject({ platform: 'DEFAULT' });
    },
  );
});
