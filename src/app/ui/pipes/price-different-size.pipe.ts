import { Pipe, PipeTransform } from '@angular/core';
import { priceParts } from './price-parts';

/** Markup for `[innerHTML]`: the reais stand in a span, so that a page can set them larger than the cents. */
@Pipe({ name: 'PriceDifferentSize' })
export class PriceDifferentSizePipe implements PipeTransform {
  transform(cents: number | string | null | undefined, symbol = 'R$'): string {
    const price = priceParts(cents);
    return price ? `${price.sign} ${symbol} <span>${price.reais}</span>,${price.cents}` : '';
  }
}
