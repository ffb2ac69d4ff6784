/*
 * Loads a park's prices through `priceRows` and turns them into rows for the plain table
 * component. The percentage only words the header; the discounted prices come from the loaded
 * entries.
 */
import { Component, computed, input } from '@angular/core';
import { priceRows } from './price-rows';
import { PriceTableComponent } from './price-table.component';

/** A park's prices, as the design system's sheets show them. */
@Component({
  selector: 'app-parking-price-table',
  imports: [PriceTableComponent],
  template: '<app-price-table [discountHeader]="discountHeader()" [rows]="rows()" />',
})
export class ParkingPriceTableComponent {
  readonly parkId = input('');
  readonly discountPercentage = input<number>();
  readonly enableOfflineFallback = input(false);

  /**
   * Needs the injection context of a field initializer, and stands below the inputs because it
   * reads them from `this`.
   */
  private readonly priceList = priceRows(this, { whenEmpty: 'clear' });

  protected readonly discountHeader = computed(() => {
    const percentage = this.discountPercentage();
    return percentage ? `${percentage}% de desconto Vantro` : 'Desconto Vantro';
  });
  /**
   * Only the first discount counts. With 2000 cents, a final value of 0 stays 0, while an entry
   * without discounts shows 2000 twice.
   */
  protected readonly rows = computed(() =>
    this.priceList().map(({ description, valueInCents, discount }) => ({
      description,
      valueInCents,
      discountedInCents: discount[0]?.finalValueInCents ?? valueInCents,
    })),
  );
}
