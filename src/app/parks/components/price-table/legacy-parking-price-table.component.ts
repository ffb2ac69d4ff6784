import { Component, computed, input } from '@angular/core';
import { priceRows } from './price-rows';
import { PriceTableComponent } from './price-table.component';

/** The same for the first kit's pages: what was loaded stays until there is something newer. */
@Component({
  selector: 'app-parking-price-table',
  imports: [PriceTableComponent],
  host: { class: 'legacy' }, // two components of one selector must differ in something
  template: '<app-price-table [discountHeader]="discountHeader()" [rows]="rows()" />',
})
export class LegacyParkingPriceTableComponent {
  readonly parkId = input('');
  readonly discountPercentage = input<number>();
  readonly enableOfflineFallback = input(false);

  private readonly priceList = priceRows(this, {
    whenEmpty: 'keep',
    reloadOn: this.discountPercentage,
  });

  protected readonly discountHeader = computed(() => {
    const percentage = this.discountPercentage();
    return percentage ? `Com ${percentage}% de desconto Vantro` : 'Desconto Vantro';
  });
  /** A final value of 0 is none here. */
  protected readonly rows = computed(() =>
    this.priceList().map(({ description, valueInCents, discount }) => ({
      description,
      valueInCents,
      discountedInCents: discount[0]?.finalValueInCents || valueInCents,
    })),
  );
}
