/*
 * Checks which parks the page of a place lists, in what order, and what it says when it has none.
 * The walking distances come from a spied repository, while the parks and the recent visits come
 * from storage. The tests read the rendered text, so the filters, the order and the template are
 * checked together.
 */
import { TestBed } from '@angular/core/testing';
import { aPark, metresNorth } from '../../../../testing/parks';
import { Right } from '../../../core/either/either';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { PlacePrediction } from '../../records/place-prediction';
import { RecentSearchEntry } from '../../records/recent-search-entry';
import { NearbyPark } from '../../records/walking-distance';
import { ParkingRepository } from '../../repositories/parking.repository';
import { ParkingService } from '../../services/parking.service';
import { PlaceDetailsPage } from './place-details.page';

const museum: PlacePrediction = {
  placeId: 'museum',
  title: 'Museu',
  description: 'São Paulo',
  street: 'Rua A',
  address: 'Rua A, 1',
  types: ['establishment'],
};

/**
 * The page uses just the id and the total distance of a walk, so the cast spares the remaining
 * fields.
 */
const walkOf = (id: string, totalDistance: number): NearbyPark =>
  ({ id, walkingDistance: { totalDistance } }) as NearbyPark;

describe('The page of a place', () => {
  async function open(place: PlacePrediction | undefined, walks: readonly NearbyPark[]): Promise<string[]> {
    vi.spyOn(TestBed.inject(ParkingRepository), 'getClosestParkingToDestination').mockResolvedValue(
      Right(walks),
    );
    const parking = TestBed.inject(ParkingService);
    // The page takes the place and its position over while it is constructed, so both must be set,
    // and the parks loaded, before createComponent.
    parking.placeSelected = place;
    parking.positionPlaceSelected = metresNorth(0);
    await parking.loadParks();

    const page = TestBed.createComponent(PlaceDetailsPage);
    // Collects headings, rows and the status message in document order and folds white space, so
    // that one list of strings describes the page.
    const texts = (): string[] =>
      [...page.nativeElement.querySelectorAll('ion-content h2, app-place-park-row, [role=status]')].map(
        (element: Element) => element.textContent.replace(/\s+/g, ' ').trim(),
      );
    await vi.waitFor(() => expect(texts()).not.toEqual([]));
    return texts();
  }

  it('lists the parks within a short walk, first those that the user knows', async () => {
    const parks = ['near', 'known', 'older', 'far', 'hidden'].map((id) =>
      aPark({ id, name: id, full: `Rua ${id}`, showInTheMap: id !== 'hidden' }),
    );
    const storage = TestBed.inject(StorageRepository);
    await storage.setStorage('parks', parks);
    // 'elsewhere' is a recent visit without a walk to this place, so it must not appear.
    await storage.setStorage(
      'latestParks',
      ['known', 'elsewhere', 'older'].map((id) => ({ id }) as RecentSearchEntry),
    );

    // Out of order on purpose and with the limit on both sides: 500 m is listed, 501 m is not.
    // 'hidden' is the closest with 10 m, but is not shown on the map and is left out. 'known'
    // comes before 'older' despite its longer walk, because recent parks follow the order of the
    // visits.
    const walks = [
      ['older', 80],
      ['near', 500],
      ['known', 120],
      ['far', 501],
      ['hidden', 10],
    ] as const;
    expect(
      await open(
        museum,
        walks.map(([id, metres]) => walkOf(id, metres)),
      ),
    ).toEqual([
      'Você já parou aqui',
      'Known Rua Known 120 m',
      'Older Rua Older 80 m',
      'Estacionamentos próximos',
      'Rua Near Centro, São Paulo - SP 500 m',
    ]);
  });

  // In the second row the position is still set, yet the page reports a failure: without a place
  // it ignores the position.
  it.each([
    { why: 'no park is near', place: museum, message: 'Nenhuma garagem encontrada' },
    { why: 'no place was chosen', message: 'Falha ao buscar local. Por favor, tente novamente' },
  ])('says when $why', async ({ place, message }) => {
    expect(await open(place, [])).toEqual([message]);
  });
});
