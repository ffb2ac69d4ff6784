/*
 * Checks the toggling of favourites through the real FavoriteService, with the alert and
 * navigation controllers replaced. The fake alert closes at once with whatever answer holds, so a
 * test has to set answer before it toggles. Results are read back as nicknames through
 * PlaceService, which also shows whether the list is up to date after a change.
 */
import { TestBed } from '@angular/core/testing';
import { AlertController } from '@ionic/angular/alert-controller';
import { NavController } from '@ionic/angular/nav-controller';
import { User } from '../../accounts/records/user';
import { AuthRepository } from '../../accounts/repositories/auth.repository';
import { Left } from '../../core/either/either';
import { Just, Nothing } from '../../core/either/maybe';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ParkingRepositoryFailure } from '../records/parking-repository.failure';
import { PlaceRepositoryFailure } from '../records/place-repository.failure';
import { PlaceType } from '../records/place-type';
import { ParkingRepository } from '../repositories/parking.repository';
import { PlaceRepository } from '../repositories/place.repository';
import { FavoriteService } from './favorite.service';
import { PlaceService } from './place.service';

describe('Favourites', () => {
  const navigation = { navigateForward: vi.fn() };
  const toggle = { referenceId: '213', name: 'Garagem', favType: PlaceType.park };
  let answer: object;
  let favorites: FavoriteService;
  let places: PlaceRepository;

  const signIn = (user: User | undefined): void => {
    vi.spyOn(TestBed.inject(AuthRepository), 'getSignedInUser').mockResolvedValue(
      user ? Just(user) : Nothing,
    );
  };
  const names = async (): Promise<(string | undefined)[]> =>
    (await TestBed.inject(PlaceService).getFavoritePlaces()).map(({ nickname }) => nickname);

  beforeEach(() => {
    // The navigation mock is shared by the whole suite, so its calls are cleared here; otherwise
    // the count of sign-up openings would include those of earlier cases.
    navigation.navigateForward.mockReset();
    // onDidDismiss reads answer when it is called, not when the alert is created, which lets one
    // setup serve different answers.
    const create = async (): Promise<object> => ({ present: vi.fn(), onDidDismiss: async () => answer });
    TestBed.configureTestingModule({
      providers: [
        { provide: AlertController, useValue: { create } },
        { provide: NavController, useValue: navigation },
      ],
    });
    favorites = TestBed.inject(FavoriteService);
    places = TestBed.inject(PlaceRepository);
    signIn(new User({ id: 'u1' }));
  });

  // An empty nickname falls back to the toggle's name, hence 'Garagem' in the second row.
  it.each([
    ['Trabalho', 'Trabalho'],
    ['', 'Garagem'],
  ])('are added under the nickname "%s" as "%s", shown at once, and removed', async (nickName, nickname) => {
    const before = await names();
    answer = { data: { values: { nickName } } };
    const held = await favorites.toggleFavorite(toggle);
    expect(held).toMatchObject({ parkId: '213', nickname });
    expect(await names()).toEqual([...before, nickname]);

    // Passing the held favourite as currentFav turns the same toggle into a removal.
    expect(await favorites.toggleFavorite({ ...toggle, currentFav: held })).toBeUndefined();
    expect(await names()).toEqual(before);
  });

  it('stay as they were when the user thinks better of it, or the backend refuses', async () => {
    const before = await names();
    answer = { role: 'cancel' };
    expect(await favorites.toggleFavorite(toggle)).toBeUndefined();

    const refusal = Left(PlaceRepositoryFailure.failToCommunicateWithTheServer());
    vi.spyOn(places, 'deleteFavPlace').mockResolvedValue(refusal);
    // Needs at least one favourite in the backend's data: without a currentFav the toggle would
    // take the path that adds.
    const [currentFav] = await TestBed.inject(PlaceService).getFavoritePlaces();
    // On a refusal the service hands back the very object it was given, hence toBe.
    expect(await favorites.toggleFavorite({ ...toggle, currentFav })).toBe(currentFav);
    expect(await names()).toEqual(before);
  });

  // The button that leads to the sign-up has no role, so its answer arrives as undefined; anything
  // but 'cancel' navigates.
  it.each([
    ['cancel', 0],
    [undefined, 1],
  ])('are for users with an account: the answer "%s" opens the sign-up %s times', async (role, times) => {
    signIn(undefined);
    answer = { role };
    const create = vi.spyOn(places, 'createFavoritePlace');
    await favorites.toggleFavorite(toggle);
    expect(navigation.navigateForward).toHaveBeenCalledTimes(times);
    expect(create).not.toHaveBeenCalled();
  });

  // Either failure leaves the favourite without a name, but the list is stored under favParks just
  // in the case where the park is reported as not found. After a failed request nothing is kept.
  it.each([
    ['has left the network', ParkingRepositoryFailure.noParksFound(), true],
    ['can’t be asked for', ParkingRepositoryFailure.failToCommunicateWithTheServer(), false],
  ])('hold a park that %s without its name; kept on the device: %s', async (_, failure, isKept) => {
    vi.spyOn(TestBed.inject(ParkingRepository), 'getParkById').mockResolvedValue(Left(failure));
    const [favorite] = await TestBed.inject(PlaceService).getFavoritePlaces();
    expect(favorite?.name).toBeUndefined();
    expect((await TestBed.inject(StorageRepository).getStorage('favParks')).isRight()).toBe(isKept);
  });
});
