import { Injectable, computed, inject, signal } from '@angular/core';
import { Either } from '../../core/either/either';
import { GeolocationFailure } from '../records/geolocation.failure';
import { NearMeCard } from '../records/near-me-card';
import { Position } from '../records/position';
import { GeolocationRepository } from '../repositories/geolocation.repository';
import { ParkingService } from './parking.service';

const NEAR_ME_RADIUS_IN_METERS = 600;
const NEAR_ME_REFRESH_INTERVAL_IN_MS = 30_000;

/** The parks around the user, kept up to date while a screen shows them. */
@Injectable({ providedIn: 'root' })
export class ParkingNearMeService {
  private readonly geolocation = inject(GeolocationRepository);
  private readonly parking = inject(ParkingService);

  private readonly lastPosition = signal<Either<GeolocationFailure, Position> | undefined>(undefined);
  private readonly center = signal<Position | undefined>(undefined);
  private syncs = 0;
  private refresh?: ReturnType<typeof setInterval>;

  /** What the phone last answered; absent until it was asked. */
  readonly position = this.lastPosition.asReadonly();
  /** Nearest first. They follow the list of parks, which others load. */
  readonly nearMeCards = computed((): readonly NearMeCard[] => {
    const center = this.center();
    return center ? this.cardsAround(center) : [];
  });

  async syncNearMeCardsWithCurrentPosition(): Promise<void> {
    this.syncs += 1;
    const sync = this.syncs;
    const position = await this.geolocation.getCurrentPosition();
    if (sync !== this.syncs) return; // a newer one is under way, or nobody looks any more

    this.lastPosition.set(position);
    if (position.isRight()) {
      this.updateNearMeCards(position.extract());
    } else {
      this.center.set(undefined);
      this.stopNearMeRefresh();
    }
  }

  updateNearMeCards(position: Position): void {
    this.center.set(position);
    if (this.position()?.isLeft()) return;
    this.refresh ??= setInterval(
      () => void this.syncNearMeCardsWithCurrentPosition(),
      NEAR_ME_REFRESH_INTERVAL_IN_MS,
    );
  }

  stopNearMeRefresh(): void {
    this.syncs += 1;
    clearInterval(this.refresh);
    this.refresh = undefined;
  }

  private cardsAround(position: Position): NearMeCard[] {
    return this.parking
      .getParksAround(position, NEAR_ME_RADIUS_IN_METERS)
      .filter(({ showInTheMap }) => showInTheMap)
      .map((park) => ({
        address: park.street,
        parkingName: park.partnerParkingName,
        distance: `${park.distanceInMeters} m`,
        park,
      }));
  }
}
