/*
 * Checks that the home map, opened without a chosen place, moves to one as soon as the store gets
 * it. The real store and component run; only the two map calls are stubbed.
 */
import { TestBed } from '@angular/core/testing';
import { MapsService } from '../../services/maps.service';
import { ParkingListStore } from '../../stores/parking-list.store';
import { HomeMapComponent } from './home-map.component';

it('The home map goes to a place that is found only once it is open', async () => {
  const maps = TestBed.inject(MapsService);
  vi.spyOn(maps, 'loadGoogleMap').mockResolvedValue();
  const goTo = vi.spyOn(maps, 'mapUpdate').mockResolvedValue();
  const map = TestBed.createComponent(HomeMapComponent);
  await map.whenStable();
  // With no options set, the first run loads the plain map instead.
  expect(goTo).not.toHaveBeenCalled();

  const place = { goToLocationLat: -23.5, goToLocationLng: -46.6 };
  TestBed.inject(ParkingListStore).setMapsOptions(place);
  await map.whenStable();
  expect(goTo).toHaveBeenCalledExactlyOnceWith(place);
});
