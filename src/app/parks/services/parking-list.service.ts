import { Injectable, inject } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { RouteNames } from '../../core/routes/route-names';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ReferralRepository } from '../../promotions/repositories/referral.repository';
import { DialogService } from '../../ui/dialog/dialog.service';
import { toTitleCase } from '../../ui/pipes/to-title-case';
import { ToastController } from '../../ui/toast/toast-controller';
import { isKnownByName } from '../records/displayed-address';
import { MapUpdateParams } from '../records/map-update-params';
import { PlacePrediction } from '../records/place-prediction';
import { Position } from '../records/position';
import { recentSearchesWith, withoutPostcodeAndCountry } from '../records/recent-search-entry';
import { GeolocationRepository } from '../repositories/geolocation.repository';
import { ParkingListStore } from '../stores/parking-list.store';
import { MapsService } from './maps.service';
import { ParkingService } from './parking.service';
import { VehicleRotationAlertService } from './vehicle-rotation-alert.service';

export interface ChosenPlace {
  readonly prediction: PlacePrediction;
  /** Of a favourite. */
  readonly nickname?: string;
  /** What the user typed to find it. */
  readonly userSearchInput?: string;
}

const HOUR_MS = 3_600_000;
const PARKS_NEAR_PLACE_M = 500;

/** What follows the choice of a place in the search for a park. */
@Injectable({ providedIn: 'root' })
export class ParkingListService {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly dialog = inject(DialogService);
  private readonly geolocation = inject(GeolocationRepository);
  private readonly maps = inject(MapsService);
  private readonly navigation = inject(NavController);
  private readonly parking = inject(ParkingService);
  private readonly referrals = inject(ReferralRepository);
  private readonly rotationAlert = inject(VehicleRotationAlertService);
  private readonly storage = inject(StorageRepository);
  private readonly store = inject(ParkingListStore);
  private readonly toasts = inject(ToastController);

  private choices = 0;

  /** Goes on with the search, after a warning when one of the user's cars may not drive there today. */
  async handleRodizioAlert(address: string, goOn: () => Promise<void>): Promise<void> {
    const isDue =
      this.rotationAlert.canShowRodizioAlert(address) && (await this.rotationAlert.shouldShowAlert());
    if (isDue) await this.openVehicleRotationPopup(goOn);
    else await goOn();
  }

  async openVehicleRotationPopup(goOn: () => Promise<void>): Promise<void> {
    const { RotationAlertComponent } = await import('../components/rotation-alert/rotation-alert.component');
    const close = async (event: string): Promise<void> => {
      if (this.store.disableVehicleRotationAlert()) await this.disableVehicleRotationAlert();
      void this.analytics.trackEvent(`[vehicle_rotation_alert]_Button_${event}`);
      this.dialog.close();
    };
    this.store.setDisableVehicleRotationAlert(false); // its box starts unticked
    this.dialog.open({
      component: RotationAlertComponent,
      buttons: [
        {
          label: 'Dirigir agora',
          variant: 'secondary',
          surface: 'brand',
          size: 'medium',
          onClick: () => void close('Drive_Now').then(goOn),
        },
        {
          label: 'Voltar para o início',
          variant: 'text',
          surface: 'light',
          size: 'medium',
          onClick: () => void close('Go_Back_To_Start'),
        },
      ],
    });
    await this.rotationAlert.recordNoticeDisplayed();
  }

  async disableVehicleRotationAlert(): Promise<void> {
    void this.analytics.trackEvent('[vehicle_rotation_alert]_Button_Do_Not_Show_Again');
    await this.rotationAlert.disableVehicleRotationAlert();
  }

  /** The first search within an hour of an invited driver's stay counts for the park that invited them. */
  async checkAndCreateSecondSReferralStep(): Promise<void> {
    const referral = await this.storage.read('secondStepReferralInfo');
    if (!referral?.dateSetted) return;
    const { data, dateSetted } = referral;

    if (Date.now() - Date.parse(dateSetted) <= HOUR_MS) {
      const { parkId, stayId } = data;
      void this.referrals.createParkingReferralSecondStep({ stayId, parkId, trigger: 'user-address-search' });
    }
    await this.storage.deleteFromStorage('secondStepReferralInfo');
  }

  /** Shows the place: on a page of its own when parks are close to it, else on the map. */
  async getPredictionLocation({ prediction, nickname, userSearchInput }: ChosenPlace): Promise<void> {
    this.choices += 1;
    const choice = this.choices;
    const title = nickname || prediction.title;
    this.maps.searchAddress.set(toTitleCase(nickname || prediction.userSearchInput || prediction.title));
    this.parking.clearNearbyParks();

    const answer = await this.geolocation.getPredictionDetails({ placeId: prediction.placeId });
    if (choice !== this.choices) return; // another place was chosen meanwhile
    const details = answer.isRight() ? answer.extract() : undefined;
    const address = withoutPostcodeAndCountry(details?.address ?? '') || prediction.address;
    await this.addToRecentList({ ...prediction, userSearchInput, title, address });

    if (!details?.position) {
      await this.toasts.showErrorMessage('Falha ao buscar local. Por favor, tente novamente');
      return;
    }
    this.parking.positionPlaceSelected = details.position;
    if (this.hasPageOfItsOwn(prediction, details.position)) {
      this.parking.placeSelected = { ...prediction, title, userSearchInput };
      await this.navigation.navigateForward(RouteNames.places.details);
    } else {
      this.showOnMap({ ...prediction, title, address: details.address }, details.position);
    }
  }

  /** The user has left the search or searches for something else: a place still being looked up leads nowhere. */
  forgetChoice(): void {
    this.choices += 1;
  }

  /** Puts a place first among the recent searches. */
  async addToRecentList(prediction: PlacePrediction): Promise<void> {
    const entries = recentSearchesWith(prediction, this.store.latestParksList());
    this.store.setLatestParksList(entries);
    await this.storage.setStorage('latestParks', entries);
  }

  private hasPageOfItsOwn(place: PlacePrediction, position: Position): boolean {
    return (
      isKnownByName(place) &&
      this.parking.getParksAround(position, PARKS_NEAR_PLACE_M).some(({ showInTheMap }) => showInTheMap)
    );
  }

  private showOnMap(prediction: PlacePrediction, { latitude, longitude }: Position): void {
    const options: MapUpdateParams = {
      goToLocationLat: latitude,
      goToLocationLng: longitude,
      address: prediction.address,
      prediction,
    };
    this.store.setMapsOptions(options);
    this.store.setMode('map');
  }
}
