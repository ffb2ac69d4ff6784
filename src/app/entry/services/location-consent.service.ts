import { Injectable, inject } from '@angular/core';
import { GeolocationRepository } from '../../parks/repositories/geolocation.repository';
import { GeolocationStateService } from '../../parks/stores/geolocation-state.service';
import { CheckinService } from '../../stays/services/checkin.service';
import { LoadingController } from '../../ui/loading/loading-controller';
import { whileLoading } from '../../ui/loading/while-loading';
import { NextPageService } from './next-page.service';

/** What the opener of a location page wrote into its address. */
export interface LocationPageQuery {
  readonly route?: string;
  /** Anything starts a check-in. */
  readonly checkin?: string;
}

/** Lets the phone ask for the position, and goes on whatever the answer was. */
@Injectable({ providedIn: 'root' })
export class LocationConsentService {
  private readonly checkinFlow = inject(CheckinService);
  private readonly geolocation = inject(GeolocationRepository);
  private readonly loading = inject(LoadingController);
  private readonly next = inject(NextPageService);
  private readonly position = inject(GeolocationStateService);

  async askAndGoOn({ route, checkin }: LocationPageQuery): Promise<void> {
    await whileLoading(this.loading, 'Obtendo sua localização', async () => {
      const permission = await this.geolocation.askForGpsPermission();
      if (permission.isRight()) await this.position.getCurrentPosition();
    });
    if (checkin && !this.next.isKnown(route)) await this.checkinFlow.checkIn();
    else await this.next.open(route);
  }
}
