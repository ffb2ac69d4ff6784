/*
 * Shows the address, name and distance of one park and passes its park record to the sheet service
 * on a tap. The click is heard on the host element, not on a part of the template. The button has
 * no action bound here: its click bubbles up to the host, and an action added to it would run
 * besides this one.
 */
import { Component, inject, input } from '@angular/core';
import { DsButtonComponent } from '../../../ui/button/ds-button.component';
import { CapitalizeFirstLetterPipe } from '../../../ui/pipes/capitalize-first-letter.pipe';
import { NearMeCard } from '../../records/near-me-card';
import { ParkSheetService } from '../../services/park-sheet.service';

/** A park near the user; a tap anywhere opens its sheet. */
@Component({
  selector: 'app-card-parking-near-me',
  imports: [CapitalizeFirstLetterPipe, DsButtonComponent],
  template: `
    <h3 class="text-md-bold">{{ card().address | capitalizeFirstLetter }}</h3>
    <p class="operator text-sm-regular">{{ card().parkingName | capitalizeFirstLetter }}</p>
    <p class="text-sm-demibold">{{ card().distance }}</p>
    <app-ds-button label="Navegar" variant="secondary" size="small" />
  `,
  styleUrl: './card-parking-near-me.component.scss',
  host: { '(click)': 'openNearMeParkDetails()' },
})
export class CardParkingNearMeComponent {
  readonly card = input.required<NearMeCard>();

  private readonly sheet = inject(ParkSheetService);

  protected openNearMeParkDetails(): Promise<void> {
    return this.sheet.open(this.card().park);
  }
}
