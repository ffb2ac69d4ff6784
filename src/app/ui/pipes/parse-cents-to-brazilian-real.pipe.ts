/*
 * Writes cents as an amount in reais, or empty text when there is no number.
 */
import { Pipe, PipeTransform } from '@angular/core';

const REAIS = new Intl.NumberFormat('pt-BR', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

@Pipe({ name: 'parseCentsToBrazilianReal' })
export class ParseCentsToBrazilianRealPipe implements PipeTransform {
  transform(cents: number | string | null | undefined): string {
    // Null passes as 0 and shows "R$ 0,00", unlike undefined and empty text.
    const amount = cents === undefined || cents === '' ? NaN : Number(cents);
    return Number.isFinite(amount) ? `R$ ${REAIS.format(amount / 100)}` : '';
  }
}
