import { Component, computed, input } from '@angular/core';
import { DividerComponent } from '../../../ui/divider/divider.component';
import { IconComponent } from '../../../ui/icon/icon.component';
import { CapitalizeFirstLetterPipe } from '../../../ui/pipes/capitalize-first-letter.pipe';
import { DistancePipe } from '../../../ui/pipes/distance.pipe';
import { Park } from '../../records/park';

/** A park near the place, by its name or by its address. Listen to taps on the element itself. */
@Component({
  selector: 'app-place-park-row',
  imports: [CapitalizeFirstLetterPipe, DistancePipe, DividerComponent, IconComponent],
  templateUrl: './place-park-row.component.html',
  styleUrls: ['../place-row.scss', './place-park-row.component.scss'],
})
export class PlaceParkRowComponent {
  readonly park = input.required<Park>();
  /** The user knows a park they were at by its name, and wants to know what it offers. */
  readonly isKnown = input(false);

  protected readonly features = computed(() =>
    this.isKnown() ? (this.park().features ?? []).filter(({ description }) => description?.trim()) : [],
  );
}
