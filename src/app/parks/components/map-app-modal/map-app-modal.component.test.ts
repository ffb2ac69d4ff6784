/*
 * Taps every navigation app in the sheet and checks the links that would have been opened. The
 * browser, the modal, the navigation and analytics are stubbed, so nothing leaves the test.
 */
import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { SystemBrowser } from '../../../core/device/system-browser';
import { ModalController } from '../../../ui/modal/modal-controller';
import { MapAppModalComponent } from './map-app-modal.component';

/**
 * The ampersand is there on purpose: unencoded, it would end the query value, and 'q' would read
 * 'Rua A ' instead of the whole address.
 */
const data = { address: 'Rua A & B, 1', latitude: '-23.5', longitude: '-46.6', parkId: '213' };

it('The choice of a navigation app hands the whole address to the one that was tapped', async () => {
  const opened: string[] = [];
  vi.spyOn(TestBed.inject(SystemBrowser), 'open').mockImplementation((url) => void opened.push(url));
  vi.spyOn(TestBed.inject(ModalController), 'dismiss').mockResolvedValue(true);
  vi.spyOn(TestBed.inject(NavController), 'navigateRoot').mockResolvedValue(true);
  const track = vi
    .spyOn(TestBed.inject(AnalyticsRepository), 'trackEvent')
    .mockImplementation(async () => undefined);

  const modal = TestBed.createComponent(MapAppModalComponent);
  modal.componentRef.setInput('data', data);
  modal.componentRef.setInput('installed', { waze: true, googleMaps: true, appleMaps: true });
  await modal.whenStable();

  const buttons: HTMLButtonElement[] = [...modal.nativeElement.querySelectorAll('button')];
  expect(buttons.map(({ textContent }) => textContent.trim())).toEqual(['Apple Maps', 'Google Maps', 'Waze']);
  // The links are recorded during the clicks themselves, because the handler opens the app before
  // its first await.
  buttons.forEach((button) => button.click());
  expect(opened.map((url) => new URL(url).searchParams.get('q'))).toEqual(Array(3).fill(data.address));
  // Waze is the last button, so the last event is its own.
  expect(track.mock.lastCall?.[1]).toMatchObject({ platform: 'waze-maps', parkId: '213' });
});
