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

  private lastAskedFor?: Park;

  async open(park: Park, { onChangePark, ...inputs }: ParkSheetOptions = {}): Promise<void> {
    this.lastAskedFor = park;
    const { ParkingDetailsComponent } =
      await import('../components/parking-details/parking-details.component');
    if (this.lastAskedFor !== park) return; // another was tapped while the code was on its way
    const sheet = await this.overlays.openOnce(`park ${park.id}`, async () => ParkingDetailsComponent);
    Object.entries({ park, ...inputs }).forEach(([name, value]) => sheet?.setInput(name, value));
    if (onChangePark) sheet?.instance.emitChangePark.subscribe(onChangePark);
  }
}
