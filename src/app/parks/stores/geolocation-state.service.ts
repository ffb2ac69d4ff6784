/*
 * Holds two optional points in a signal store: the centre of the home map and the destination of
 * the last search. Pages read them as signals and change them through the update methods. Asking
 * for the phone's position stores no point here; it clears the destination and, if geolocation is
 * disabled, explains that first.
 */
import { Injectable, inject } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { Just, Maybe, Nothing } from '../../core/either/maybe';
import { SignalStore } from '../../core/store/signal-store';
import { openAlert } from '../../ui/alert/open-alert';
import { GeolocationFailureType } from '../records/geolocation.failure';
import { DEFAULT_MAP_CENTER } from '../records/map-places';
import { Position } from '../records/position';
import { GeolocationRepository } from '../repositories/geolocation.repository';

interface GeolocationState {
  /** What the home map is centred on. */
  readonly position: Maybe<Position>;
  /** Where the user's last address search led. */
  readonly destinyPosition: Maybe<Position>;
}

/** The points that the home map turns around. */
@Injectable({ providedIn: 'root' })
export class GeolocationStateService extends SignalStore<GeolocationState> {
  private readonly alerts = inject(AlertController);
  private readonly geolocation = inject(GeolocationRepository);

  readonly position = this.select('position');
  readonly destinyPosition = this.select('destinyPosition');

  /** Makes the phone look where it is, or tells the user why it can't. The map stays where it is. */
  async getCurrentPosition(): Promise<void> {
    const position = await this.geolocation.getCurrentPosition();
    // Other failures, such as a position that wasn't found, pass without a message.
    if (position.isLeft() && position.extract().type === GeolocationFailureType.geolocationDisabled) {
      await this.explainDisabledLocation();
    }
    // Runs after success and failure alike, so the old destination doesn't outlast the request.
    this.set('destinyPosition', Nothing);
  }

  updatePosition(position: Maybe<Position>): void {
    this.set('position', position);
  }

  /**
   * The two points treat absence differently: without a destination the old one is cleared,
   * without a position the centre stays. Passing only `position` therefore moves the map and
   * forgets the destination.
   */
  updateDestinyPosition({ destinyPosition = Nothing, position = Nothing }: Partial<GeolocationState>): void {
    // Spreading `false` adds no key, so `position` isn't touched unless there is a new one.
    this.setState({ destinyPosition, ...(position.isJust() && { position }) });
  }

  protected override getInitialState(): GeolocationState {
    // Starts with a default centre, so the map has a point to show before any position is known.
    return { position: Just(DEFAULT_MAP_CENTER), destinyPosition: Nothing };
  }

  private async explainDisabledLocation(): Promise<void> {
    await openAlert(this.alerts, {
      header: 'Geolocalização desabilitada',
      message:
        'Para encontrar garagens perto de você, é necessário que a geolocalização esteja habilitada em seu celular.',
      buttons: [
        { text: 'Ativar geolocalização', handler: () => void this.geolocation.openLocationSettings() },
      ],
    });
  }
}
