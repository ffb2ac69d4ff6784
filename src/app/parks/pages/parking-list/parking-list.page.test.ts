/*
 * Checks that leaving the search page clears the shared store once per visit, and that a place
 * lookup still under way cannot open the map after the user has moved on. The page is driven
 * through its Ionic hook, through destruction and through the store, and the store's state is the
 * result. The hook is called by hand, since no Ionic outlet is there to do it.
 */
import { TestBed } from '@angular/core/testing';
import { Either, Right } from '../../../core/either/either';
import { PlacePrediction } from '../../records/place-prediction';
import { Position } from '../../records/position';
import { GeolocationRepository } from '../../repositories/geolocation.repository';
import { ParkingListService } from '../../services/parking-list.service';
import { ParkingListStore } from '../../stores/parking-list.store';
import { ParkingListPage } from './parking-list.page';

describe('The search for a park', () => {
  it('begins anew when its page is left, but not once more when that page is thrown away', () => {
    const store = TestBed.inject(ParkingListStore);
    const page = TestBed.createComponent(ParkingListPage);
    // One value that the reset clears and one that it must keep: locationBound is the user's
    // setting, not part of a single search.
    store.setState({ selectedAddress: 'Rua das Flores', locationBound: false });
    page.componentInstance.ionViewWillLeave();
    expect(store.state()).toMatchObject({ selectedAddress: null, locationBound: false });

    store.setSelectedAddress('Shopping'); // the next page's search
    page.destroy();
    expect(store.selectedAddress()).toBe('Shopping');
  });

  // The two cases reach the same end by different ways: leaving resets the whole search, while
  // typing triggers the effect of the predictions component, which forgets the choice.
  it.each<[string, (page: ParkingListPage) => void]>([
    ['its page is left', (page) => page.ionViewWillLeave()],
    ['something else is typed', () => TestBed.inject(ParkingListStore).setSearchAddress('Parque')],
  ])('leads nowhere once %s, even if a place was chosen', async (_, moveOn) => {
    const place: PlacePrediction = {
      placeId: 'p',
      title: 'Museu',
      street: '',
      description: '',
      address: 'Rua A, 1',
      types: [],
      position: new Position({ latitude: -23.5, longitude: -46.6 }),
    };
    // Holds the answer back until the user has moved on; resolved earlier, the lookup would finish
    // first and prove nothing.
    let answer: (place: Either<never, PlacePrediction>) => void = () => undefined;
    vi.spyOn(TestBed.inject(GeolocationRepository), 'getPredictionDetails').mockReturnValue(
      new Promise((resolve) => (answer = resolve)),
    );
    const page = TestBed.createComponent(ParkingListPage);
    // Lets the list render and its first effect run, as that effect forgets the choice too and
    // would otherwise do so after the lookup began.
    await page.whenStable();
    const lookUp = TestBed.inject(ParkingListService).getPredictionLocation({ prediction: place });
    moveOn(page.componentInstance);
    // Typing acts through an effect, which has to run before the answer is released.
    await page.whenStable();
    answer(Right(place));
    await lookUp;

    expect(TestBed.inject(ParkingListStore).mode()).toBe('list');
  });
});
