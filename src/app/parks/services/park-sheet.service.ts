import { Injectable, inject } from '@angular/core';
import { ViewContainerHolder } from '../../ui/overlay/view-container-holder';
import { Park } from '../records/park';
import { SearchedData } from '../records/searched-data';

interface ParkSheetOptions {
  readonly searchedData?: SearchedData | null;
  readonly parksAround?: readonly Park[];
  readonly showParkFeatures?: boolean;
  /** The driver wants the first of the parks around. */
  readonly onChangePark?: () => void;
}

/** Opens the sheet of a park above any page. */
@Injectable({ providedIn: 'root' })
export class ParkSheetService {
  private readonly overlays = inject(ViewContainerHolder);

  async open(park: Park, { onChangePark, ...inputs }: ParkSheetOptions = {}): Promise<void> {
    const sheet = await this.overlays.openOnce(`park ${park.id}`, () =>
      import('../components/parking-details/parking-details.component').then(
        ({ ParkingDetailsComponent }) => ParkingDetailsComponent,
      ),
    );
    Object.entries({ park, ...inputs }).forEach(([name, value]) => sheet?.setInput(name, value));
    if (onChangePark) sheet?.instance.emitChangePark.subscribe(onChangePark);
  }
}
