/*
 * Adds up the debts of the plates it is given and offers a way to their details. Both buttons
 * close the sheet; the first also stores a selected debt and opens the debts page. The sum covers
 * the whole list, while the details start from its first entry.
 */
import { Component, computed, inject, input, viewChild } from '@angular/core';
import { Router } from '@angular/router';
import { RouteNames } from '../../../core/routes/route-names';
import { BottomSheetComponent } from '../../../ui/bottom-sheet/bottom-sheet.component';
import { DsButtonComponent } from '../../../ui/button/ds-button.component';
import { ParseCentsToBrazilianRealPipe } from '../../../ui/pipes/parse-cents-to-brazilian-real.pipe';
import { VehicleDebtsPlateTotal } from '../../../vehicle-debts/records/vehicle-debts-plate-total';
import { VehicleDebtsService } from '../../../vehicle-debts/stores/vehicle-debts.service';

/** Tells the driver what their vehicles owe. */
@Component({
  selector: 'app-modal-debts-warning',
  imports: [BottomSheetComponent, DsButtonComponent, ParseCentsToBrazilianRealPipe],
  template: `
    <app-vantro-bottom-sheet [closeable]="true">
      <div class="body-bottom-sheet">
        <img src="assets/illustrations/ds/warning.svg" width="120" height="120" alt="Atenção" />
        <h2 class="display-sm-bold">Seu veículo possui débitos</h2>
        <p class="text-lg-regular">
          Os débitos totalizam
          <b class="text-lg-bold">{{ totalDebts() | parseCentsToBrazilianReal }}</b>, mas não se preocupe,
          regularize-os agora em até <b class="text-lg-bold">12x</b>
        </p>
      </div>
      <footer>
        <app-ds-button label="Ver detalhes" (action)="goToDetails(debts()[0])" />
        <app-ds-button label="Pular" variant="text" (action)="sheet().closeBottomSheet()" />
      </footer>
    </app-vantro-bottom-sheet>
  `,
  styleUrl: '../prompt-sheet.scss',
})
export class DebtsWarningBottomSheetComponent {
  readonly debts = input.required<readonly VehicleDebtsPlateTotal[]>();

  private readonly router = inject(Router);
  private readonly vehicleDebts = inject(VehicleDebtsService);
  protected readonly sheet = viewChild.required(BottomSheetComponent);

  /**
   * Totals are in cents, as the pipe in the template expects: 15000 and 2550 add up to 17550,
   * shown as 175,50 in reais. An empty list gives 0.
   */
  protected readonly totalDebts = computed(() => this.debts().reduce((sum, { total }) => sum + total, 0));

  /**
   * The debt is undefined when the list is empty; the page then opens with no debt selected.
   */
  protected goToDetails(debt?: VehicleDebtsPlateTotal): void {
    this.sheet().closeBottomSheet();
    // Set before navigating, so that the selection is already there when the debts page opens.
    this.vehicleDebts.set('vehicleDebtSelected', debt);
    void this.router.navigate([RouteNames.vehicleDebts.page]);
  }
}
