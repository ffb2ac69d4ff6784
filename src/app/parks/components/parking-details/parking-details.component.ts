import { Component, input, output, viewChild } from '@angular/core';
import { BottomSheetComponent } from '../../../ui/bottom-sheet/bottom-sheet.component';
import { ButtonBarComponent } from '../../../ui/button/button-bar.component';
import { CapitalizeFirstLetterPipe } from '../../../ui/pipes/capitalize-first-letter.pipe';
import { Park } from '../../records/park';
import { SearchedData } from '../../records/searched-data';

/** What there is to know about a park, and the way there. */
@Component({
  selector: 'app-parking-details',
  imports: [BottomSheetComponent, ButtonBarComponent, CapitalizeFirstLetterPipe],
  template: `
    <app-vantro-bottom-sheet>
      <div class="body-bottom-sheet">
        <h2 class="display-sm-bold">
          {{ park().partnerParkingName || park().name | capitalizeFirstLetter }}
        </h2>
        <p class="text-lg-regular">{{ park().street | capitalizeFirstLetter }}</p>
        <p class="text-lg-regular">{{ park().isOpen ? 'Aberto' : 'Fechado' }}</p>
      </div>
      <footer>
        <app-button-bar type="vertical" [buttons]="buttons" [hasShadow]="false" />
      </footer>
    </app-vantro-bottom-sheet>
  `,
})
export class ParkingDetailsComponent {
  readonly park = input.required<Park>();
  /** The search that led to the park. */
  readonly searchedData = input<SearchedData | null>(null);
  /** Open parks near this one; the first is suggested when this one is closed. */
  readonly parksAround = input<readonly Park[]>([]);
  readonly showParkFeatures = input(false);

  /** The driver wants the suggested park. */
  readonly emitChangePark = output();

  private readonly sheet = viewChild.required(BottomSheetComponent);

  protected readonly buttons = [
    { label: 'Voltar', variant: 'text' as const, onClick: () => this.sheet().closeBottomSheet() },
  ];
}
