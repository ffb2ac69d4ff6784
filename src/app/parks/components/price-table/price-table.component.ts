/*
 * Draws a table of prices from rows that are ready to show. It loads and computes nothing: the
 * parent words the header of the discount column and supplies both amounts, which a pipe formats
 * as reais.
 */
import { Component, input } from '@angular/core';
import { ParseCentsToBrazilianRealPipe } from '../../../ui/pipes/parse-cents-to-brazilian-real.pipe';

/** Prices per period, without and with the Vantro discount. */
export interface PriceTableRow {
  /**
   * Need not be unique, since the template tracks rows by index.
   */
  readonly description: string;
  readonly valueInCents: number;
  /**
   * The price left to pay, not the amount taken off. Where there is no discount, callers repeat
   * `valueInCents`.
   */
  readonly discountedInCents: number;
}

@Component({
  selector: 'app-price-table',
  imports: [ParseCentsToBrazilianRealPipe],
  template: `
    <table>
      <thead class="text-sm-demibold">
        <tr>
          <th scope="col">Período</th>
          <th scope="col">Sem desconto Vantro</th>
          <th scope="col" class="discounted">{{ discountHeader() }}</th>
        </tr>
      </thead>
      <tbody>
        @for (row of rows(); track $index) {
          <tr class="text-md-regular">
            <th scope="row">{{ row.description }}</th>
            <td>{{ row.valueInCents | parseCentsToBrazilianReal }}</td>
            <td class="discounted">{{ row.discountedInCents | parseCentsToBrazilianReal }}</td>
          </tr>
        }
      </tbody>
    </table>
  `,
  styleUrl: './price-table.component.scss',
})
export class PriceTableComponent {
  readonly discountHeader = input.required<string>();
  /**
   * An empty list leaves the header row standing alone.
   */
  readonly rows = input.required<readonly PriceTableRow[]>();
}
