/*
 * Shows the price tables in four states. Three go through the loading component, with and without
 * a percentage or a park, and the last feeds the plain table directly, so its long texts and large
 * amounts don't depend on loading.
 */
import { Component } from '@angular/core';
import { KitStateComponent } from '../../../ui/kit/kit-state.component';
import { ParkingPriceTableComponent } from './parking-price-table.component';
import { PriceTableComponent, PriceTableRow } from './price-table.component';

export const title = 'Tabela de preços';

@Component({
  selector: 'app-price-tables-demo',
  imports: [KitStateComponent, ParkingPriceTableComponent, PriceTableComponent],
  template: `
    <app-kit-state label="30 %"
      ><app-parking-price-table parkId="213" [discountPercentage]="30"
    /></app-kit-state>
    <app-kit-state label="no percentage"><app-parking-price-table parkId="213" /></app-kit-state>
    <app-kit-state label="no prices"><app-parking-price-table /></app-kit-state>
    <app-kit-state label="long">
      <app-price-table discountHeader="Com 12.5% de desconto Vantro" [rows]="rows" />
    </app-kit-state>
  `,
})
export default class PriceTablesDemo {
  /**
   * Amounts are in cents: 123456 is R$ 1.234,56 and 100000000 is one million reais, which tests
   * the column width beside a discounted price of zero.
   */
  readonly rows: readonly PriceTableRow[] = [
    {
      description: 'Primeira meia hora ou fração, dias úteis',
      valueInCents: 123456,
      discountedInCents: 100000,
    },
    { description: 'Pernoite', valueInCents: 100000000, discountedInCents: 0 },
  ];
}
