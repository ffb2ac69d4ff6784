import { Pipe, PipeTransform } from '@angular/core';
import { priceParts } from './price-parts';

/** Markup for `[innerHTML]`: the whole amount stands in a span, so that a page can set it apart from the symbol. */
@Pipe({ name: 'PriceDifferentSizeStandalone' })
export class PriceDifferentSizeStandalonePipe implements PipeTransform {
  transform(cents: number | string | null | undefined, symbol = 'R$'): string {
    const price = priceParts(cents);
    return price ? `${price.sign} ${symbol} <span>${price.reais},${price.cents}</span>` : '';
  }
}
