import { Injectable, inject } from '@angular/core';
import { Distance } from '../records/distance';
import { Park } from '../records/park';
import { Position } from '../records/position';
import { RouteToPlaceService } from './route-to-place.service';

/** One line of a park's opening hours: "Domingo" and "08:00 às 12:00". */
export interface OpeningTimeEntry {
  readonly day: string;
  readonly time: string;
}

/** What the screens about one park share, the park itself included. */
@Injectable({ providedIn: 'root' })
export class ParkingDetailsService {
  private readonly route = inject(RouteToPlaceService);

  /** The park that the driver is going to, for the page that explains how to start the stay there. */
  park?: Park;

  /** A line that names no hours is all day label. */
  getOpeningTime(park?: Partial<Pick<Park, 'openingHours'>>): readonly OpeningTimeEntry[] | undefined {
    return park?.openingHours?.map((line) => {
      const [day = '', time = ''] = line.split('-').map((part) => part.trim());
      return { day, time };
    });
  }

  getDistanceFromSelectedPosition(position: Position, park: Park): Distance {
    return park.distanceFromPosition(position);
  }

  /** Hands the driver over to a navigation app. */
  openRouteTo({ id, street, fullAddress, position: { latitude, longitude } }: Park): Promise<void> {
    return this.route.open(
      { address: street, latitude, longitude, parkId: id },
      { platform: 'DEFAULT', address: fullAddress, parkId: id },
    );
  }
}
