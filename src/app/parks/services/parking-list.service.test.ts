import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { aPark, metresNorth } from '../../../testing/parks';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { Either, Left, Right } from '../../core/either/either';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ReferralRepository } from '../../promotions/repositories/referral.repository';
import { DialogService } from '../../ui/dialog/dialog.service';
import { ToastController } from '../../ui/toast/toast-controller';
import { GeolocationFailure, GeolocationFailureType } from '../records/geolocation.failure';
import { PlacePrediction } from '../records/place-prediction';
import { GeolocationRepository } from '../repositories/geolocation.repository';
import { ParkingListStore } from '../stores/parking-list.store';
import { MapsService } from './maps.service';
import { ParkingListService } from './parking-list.service';
import { ParkingService } from './parking.service';
import { VehicleRotationAlertService } from './vehicle-rotation-alert.service';

const aPlace = (placeId: string, own: Partial<PlacePrediction> = {}): PlacePrediction => ({
  placeId,
  address: `${placeId}, São Paulo`,
  title: placeId,
  street: placeId,
  description: '',
  types: [],
  ...own,
});
const establishment = { types: ['establishment'] };

describe('ParkingListService', () => {
  const navigation = { navigateForward: vi.fn() };
  let service: ParkingListService;
  let storage: StorageRepository;
  let store: ParkingListStore;

  beforeEach(() => {
    navigation.navigateForward.mockReset();
    TestBed.configureTestingModule({ providers: [{ provide: NavController, useValue: navigation }] });
    service = TestBed.inject(ParkingListService);
    storage = TestBed.inject(StorageRepository);
    store = TestBed.inject(ParkingListStore);
  });

  describe('Choosing a place', () => {
    const found = (place: PlacePrediction): Either<never, PlacePrediction> =>
      Right({ ...place, address: `${place.address}, 01310-100, Brasil`, position: metresNorth(0) });

    const parkAt = async (metres: number): Promise<void> => {
      await storage.setStorage('parks', [aPark({ lat: String(metresNorth(metres).latitude) })]);
      await TestBed.inject(ParkingService).loadParks();
    };

    it.each([
      ['a park in reach, on its page', establishment, 499.5, 'page'],
      ['none in reach, on the map', establishment, 501, 'map'],
      ['a mere address, on the map', {}, 10, 'map'],
    ])('shows one with %s', async (_, own, metres, shown) => {
      await parkAt(metres);
      const place = aPlace('mercado municipal', own);
      vi.spyOn(TestBed.inject(GeolocationRepository), 'getPredictionDetails').mockResolvedValue(found(place));
      await service.getPredictionLocation({ prediction: place, nickname: 'feira' });

      expect(TestBed.inject(MapsService).searchAddress()).toBe('Feira');
      expect(navigation.navigateForward).toHaveBeenCalledTimes(shown === 'page' ? 1 : 0);
      expect(store.mode()).toBe(shown === 'map' ? 'map' : 'list');
      expect(store.latestParksList()).toMatchObject([
        { id: 'mercado municipal', name: 'feira', address: 'mercado municipal, São Paulo' },
      ]);
    });

    it('keeps to the newest choice', async () => {
      const [slow, fast] = [aPlace('slow'), aPlace('fast')];
      let answerLate: (place: Either<never, PlacePrediction>) => void = () => undefined;
      vi.spyOn(TestBed.inject(GeolocationRepository), 'getPredictionDetails')
        .mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
        .mockResolvedValueOnce(found(fast));
      const choices = [slow, fast].map((prediction) => service.getPredictionLocation({ prediction }));
      await choices[1];
      answerLate(found(slow));
      await Promise.all(choices);
      expect(store.mapsOptions()?.prediction?.placeId).toBe('fast');
    });

    it('says so when the place can’t be found', async () => {
      const failure = Left(new GeolocationFailure(GeolocationFailureType.failToGetPredictions));
      vi.spyOn(TestBed.inject(GeolocationRepository), 'getPredictionDetails').mockResolvedValue(failure);
      const toast = vi.spyOn(TestBed.inject(ToastController), 'showErrorMessage').mockResolvedValue();
      await service.getPredictionLocation({ prediction: aPlace('x', establishment) });
      expect(toast).toHaveBeenCalledOnce();
      expect(store.latestParksList()).toHaveLength(1);
    });
  });

  describe('The recent searches', () => {
    const idsAfter = async (...places: readonly PlacePrediction[]): Promise<string[]> => {
      for (const place of places) await service.addToRecentList(place);
      expect((await storage.getStorage('latestParks')).extract()).toEqual(store.latestParksList());
      return store.latestParksList().map(({ id }) => id);
    };
    const mall = aPlace('mall', { ...establishment, address: 'Rua A, 1, 01310-100, Brazil' });
    const street = aPlace('street', { address: 'Rua A, 1' });

    it.each([
      ['the same place once', [aPlace('a'), aPlace('b'), aPlace('a')], ['a', 'b']],
      ['an establishment in place of its address', [street, aPlace('b'), mall], ['mall', 'b']],
      ['an establishment, not its address after it', [mall, aPlace('b'), street], ['mall', 'b']],
    ])('hold %s', async (_, places, ids) => {
      expect(await idsAfter(...places)).toEqual(ids);
    });

    it('keep the park that the user went to from a place when they search for that place again', async () => {
      await service.addToRecentList(mall);
      await TestBed.inject(ParkingService).saveLatestParks(aPark(), mall);
      expect(await idsAfter(mall)).toEqual(['mall', 'p1']);
    });

    it('hold twenty', async () => {
      const places = Array.from({ length: 21 }, (_, index) => aPlace(`p${index}`));
      expect(await idsAfter(...places)).toEqual(
        places
          .slice(1)
          .reverse()
          .map(({ placeId }) => placeId),
      );
    });
  });

  it.each([
    ['an hour', 3_600_000, 1, false],
    ['more than an hour', 3_600_001, 0, false],
    ['no end of the stay', undefined, 0, true],
  ])('counts a search after %s for the park that invited the driver', async (_, msAgo, times, stays) => {
    vi.useFakeTimers({ toFake: ['Date'] });
    const create = vi.spyOn(TestBed.inject(ReferralRepository), 'createParkingReferralSecondStep');
    const dateSetted = msAgo === undefined ? undefined : new Date(Date.now() - msAgo).toISOString();
    await storage.setStorage('secondStepReferralInfo', { data: { parkId: 'p', stayId: 's' }, dateSetted });
    await service.checkAndCreateSecondSReferralStep();
    vi.useRealTimers();

    expect(create).toHaveBeenCalledTimes(times);
    expect((await storage.getStorage('secondStepReferralInfo')).isRight()).toBe(stays);
  });

  describe('The rotation alert', () => {
    const goOn = vi.fn();
    let alert: VehicleRotationAlertService;

    const tap = async (label: string): Promise<void> => {
      const buttons = TestBed.inject(DialogService).config()?.buttons;
      buttons?.find((button) => button.label === label)?.onClick?.();
      await vi.waitFor(() => expect(TestBed.inject(DialogService).isOpen()).toBe(false));
    };

    beforeEach(() => {
      goOn.mockReset().mockResolvedValue(undefined);
      alert = TestBed.inject(VehicleRotationAlertService);
      vi.spyOn(alert, 'canShowRodizioAlert').mockReturnValue(true);
    });

    it('lets the search pass when it isn’t due', async () => {
      vi.spyOn(alert, 'shouldShowAlert').mockResolvedValue(false);
      await service.handleRodizioAlert('São Paulo', goOn);
      expect(goOn).toHaveBeenCalledOnce();
    });

    it.each([
      ['Dirigir agora', 'Drive_Now', 1],
      ['Voltar para o início', 'Go_Back_To_Start', 0],
    ])('ends by "%s", and for good with its box ticked', async (label, event, times) => {
      vi.spyOn(alert, 'shouldShowAlert').mockResolvedValue(true);
      const track = vi.spyOn(TestBed.inject(AnalyticsRepository), 'trackEvent');
      await service.handleRodizioAlert('São Paulo', goOn);
      expect(goOn).not.toHaveBeenCalled();
      expect(await alert.hasNoticeBeenDisplayed()).toBe(true);

      store.setDisableVehicleRotationAlert(true);
      await tap(label);
      await vi.waitFor(() => expect(goOn).toHaveBeenCalledTimes(times));
      expect(track.mock.calls.map(([name]) => name)).toEqual([
        '[vehicle_rotation_alert]_Button_Do_Not_Show_Again',
        `[vehicle_rotation_alert]_Button_${event}`,
      ]);
      expect((await storage.getStorage('doNotShowRotationAlert')).extract()).toBe(true);
    });
  });
});
