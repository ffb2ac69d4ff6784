/*
 * Answers the app's questions about where the user is, from the phone, the device's storage and
 * the maps proxy. Failures of permissions and positions come back as a Left with a type, not as
 * exceptions. A position is taken from UserPosition while it is fresh; otherwise the phone is
 * asked, and its answer is stored before anyone receives it. Address searches go to MapsProxy, and
 * distances are computed on the spot.
 */
import { Injectable, inject } from '@angular/core';
import { PermissionState } from '@capacitor/core';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { BackgroundLocation } from '../../core/device/background-location';
import { PhonePosition, PositionDenied } from '../../core/device/phone-position';
import { PhoneSettings } from '../../core/device/phone-settings';
import { Either, Left, Right } from '../../core/either/either';
import { appInjector } from '../../core/injector/app-injector';
import { getRemoteConfigValue } from '../../core/remote-config/get-remote-config-value';
import { ToastController } from '../../ui/toast/toast-controller';
import { GeolocationFailure, GeolocationFailureType } from '../records/geolocation.failure';
import { MapRegion, MapStartupLocation, mapStartupLocation, regionsAround } from '../records/map-places';
import { metresBetween } from '../records/metres-between';
import { Park } from '../records/park';
import { PlacePrediction } from '../records/place-prediction';
import { Position } from '../records/position';
import { AddressAtPosition, ZipCodeAddress } from '../records/postal-address';
import {
  BackgroundLocationAnswer,
  GeolocationRepository,
  PositionAndCircle,
  PredictionsQuery,
} from '../repositories/geolocation.repository';
import { ParkAddresses } from '../stores/park-addresses';
import { UserPosition } from '../stores/user-position';
import { MapsProxy } from './maps-proxy';

type Answer<Value> = Promise<Either<GeolocationFailure, Value>>;

/**
 * Serves when remote configuration gives no distance, gives 0 or can't be read.
 */
const USUAL_CHECKOUT_DISTANCE_M = 1000;

/**
 * With never as its right side the result fits an Answer of whatever value.
 */
const refuse = (type: GeolocationFailureType): Either<GeolocationFailure, never> =>
  Left(new GeolocationFailure(type));

@Injectable({ providedIn: 'root' })
export class ApiGeolocationRepository extends GeolocationRepository {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly background = inject(BackgroundLocation);
  private readonly maps = inject(MapsProxy);
  private readonly parkAddresses = inject(ParkAddresses);
  private readonly phone = inject(PhonePosition);
  private readonly settings = inject(PhoneSettings);
  private readonly toasts = inject(ToastController);
  private readonly userPosition = inject(UserPosition);

  /**
   * Lives as long as this root instance, so the geofences are started once per run of the app.
   */
  private areGeofencesSetUp = false;
  /**
   * Set only while the phone is looking for a position; see newFix.
   */
  private runningFix?: Promise<Position>;

  override askForGpsPermission(): Answer<void> {
    return this.permissionFrom(() => this.phone.askForPermission());
  }

  override hasPermissionToUseTheGps(): Answer<void> {
    return this.permissionFrom(() => this.phone.permission());
  }

  /**
   * A refused permission keeps its own failure type. Only after a granted one does the second
   * query run, and its failure, not the state it returns, means gpsNotAvailable.
   */
  override async isGpsAvailable(): Answer<void> {
    const permission = await this.hasPermissionToUseTheGps();
    if (permission.isLeft()) return permission;
    return this.phone.permission().then(
      () => Right(),
      () => refuse(GeolocationFailureType.gpsNotAvailable),
    );
  }

  override async getCurrentPosition(): Answer<Position> {
    try {
      // The awaits must stay inside the try: returning the promise of newFix without one would let
      // its rejection pass the catch.
      return Right((await this.userPosition.fresh()) ?? (await this.newFix()));
    } catch (error) {
      // An error while the new position is being stored ends here too, as failToGetGpsPosition.
      return refuse(
        error instanceof PositionDenied
          ? GeolocationFailureType.geolocationDisabled
          : GeolocationFailureType.failToGetGpsPosition,
      );
    }
  }

  /** Its alerts are loaded when they are needed. */
  override async setupBackgroundLocation(): Promise<BackgroundLocationAnswer> {
    // After this await inject() can no longer be used, so the service is taken from appInjector.
    const { BackgroundPermissionService } = await import('../services/background-permission.service');
    return appInjector.get(BackgroundPermissionService).ask();
  }

  override async backgroundLocationGrantedSetupGeofence(): Promise<void> {
    if (this.areGeofencesSetUp) return;
    // Set before the await, so a second call during the start returns at once instead of starting
    // the geofences twice.
    this.areGeofencesSetUp = true;
    // The tracking isn't waited for, so it doesn't hold up the handling of an event.
    await this.background.startGeofences(
      (event, payload) => void this.analytics.trackEvent(`[geofence]_${event}`, { ...payload }),
    );
  }

  override async openLocationSettings(): Promise<void> {
    if (!(await this.settings.openLocation())) await this.explainSettings();
  }

  override async openAppSettings(): Promise<void> {
    if (!(await this.settings.openApp())) await this.explainSettings();
  }

  override getPredictionsAddressBy(query: PredictionsQuery): Answer<readonly PlacePrediction[]> {
    return this.maps.predictions(query);
  }

  override getPredictionDetails({ placeId }: Pick<PlacePrediction, 'placeId'>): Answer<PlacePrediction> {
    return this.maps.details(placeId);
  }

  override async findAddressMatch({ address }: PlacePrediction): Promise<Either<undefined, Park>> {
    // read() prepares the parks and returns the search function, which is then called with the
    // address. Left(undefined) means that no park matches; it carries no failure.
    const park = (await this.parkAddresses.read())(address);
    return park ? Right(park) : Left(undefined);
  }

  override getAddressByPosition(position: Position): Answer<readonly AddressAtPosition[]> {
    return this.maps.addressesAt(position);
  }

  override getAddressByZipCode({ zipCode }: Pick<ZipCodeAddress, 'zipCode'>): Answer<ZipCodeAddress> {
    return this.maps.addressOf(zipCode);
  }

  override async getMapStartupLocation(): Promise<MapStartupLocation> {
    // Uses the last known position, however old, so the map can open without waiting for the
    // phone.
    return mapStartupLocation(await this.userPosition.lastKnown());
  }

  override async getRegionsByPosition(position: Position): Promise<readonly MapRegion[]> {
    return regionsAround(position);
  }

  override getDistanceBetweenTwoLatLonInMeters(one: Position, other: Position): number {
    return metresBetween(one, other);
  }

  override isWithinRadius({ position, center, radiusInMeters }: PositionAndCircle): boolean {
    // A position exactly on the circle counts as within it.
    return metresBetween(center, position) <= radiusInMeters;
  }

  override async showRemoteCheckoutBasedOnUserDistanceFromPark({
    parkPosition,
  }: {
    readonly parkPosition: Position;
  }): Promise<boolean> {
    const position = await this.getCurrentPosition();
    // When the user's position is unknown, the check-out is offered.
    if (position.isLeft()) return true;
    // A failed read and a missing value both give 0, which the next line replaces with 1000. So
    // 999 m is too near by default, while with 500 published 600 m is enough.
    const distance = await getRemoteConfigValue('remoteCheckoutMinimumDistanceInMeters', 0).catch(() => 0);
    return metresBetween(position.extract(), parkPosition) >= (distance || USUAL_CHECKOUT_DISTANCE_M);
  }

  private async permissionFrom(ask: () => Promise<PermissionState>): Answer<void> {
    // A failed query becomes undefined, which keeps it apart from the states that the phone can
    // report.
    const state = await ask().catch(() => undefined);
    if (state === 'granted') return Right();
    if (!state) return refuse(GeolocationFailureType.failToCheckGpsPermission);
    // Besides 'denied' only the prompting states are left here, and for those the app may ask
    // again.
    return refuse(
      state === 'denied'
        ? GeolocationFailureType.permissionToUseGpsDeniedForever
        : GeolocationFailureType.permissionToUseGpsDeniedButCanAskAgain,
    );
  }

  /** Where the app can't open them, in a browser, the driver has to find them. */
  private explainSettings(): Promise<void> {
    return this.toasts.showWarningMessage('Permita o acesso à localização nas configurações do navegador.');
  }

  /** Whoever asks while the phone is looking gets the same answer. */
  private newFix(): Promise<Position> {
    // Only the first caller starts a request; the others get the promise already held. It is let
    // go when it settles, also after a failure, so that the next caller asks the phone anew
    // instead of getting the old error.
    this.runningFix ??= this.phone
      .current()
      .then(async (position) => {
        // Stored before the promise resolves, so whoever asks right after this answer already
        // finds a fresh position.
        await this.userPosition.keep(position);
        return position;
      })
      .finally(() => (this.runningFix = undefined));
    return this.runningFix;
  }
}
