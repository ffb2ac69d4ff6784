/*
 * One fixed answer holds four price lists for the same park id, each for another yard. A helper
 * makes the rows from a full and a final price, while the percentage of a list is stated apart
 * from them.
 */
import { PriceListApiRecord } from '../../parks/wire/price-list-api-record';

/**
 * Taken from the API record by index, so the rows here follow its shape.
 */
type PriceRow = PriceListApiRecord['priceList'][number];

/**
 * Both prices are given and the discount is their difference: 2000 and 1400 give 600, which is 30
 * percent of 2000. The final value must not exceed the full one, or the discount turns negative.
 */
function row(description: string, value: number, finalValue: number): PriceRow {
  return {
    description,
    value,
    discountList: [
      { description: 'Desconto Vantro de 30 %', discountAmount: value - finalValue, finalValue },
    ],
  };
}

const parkId = 'fe4704bd-b8ba-4b9e-a20e-a62c38153814';
const noInstruction = { accessInstructionTitle: null, accessInstructionDescription: null };
/**
 * States a percentage and nothing more; no row is calculated from it.
 */
const discountOf = (value: number): PriceListApiRecord['discount'] => ({ type: 'percentage', value });

/** The backend's answer for the prices of any park. */
export const fakePriceLists: { readonly data: readonly PriceListApiRecord[] } = {
  data: [
    {
      id: '6410cedd2c3f7384d3f88fe2',
      parkId,
      yardId: 'TVASCO',
      ...noInstruction,
      priceList: [row('Preço único 12 horas', 2000, 1400)],
      discount: discountOf(30),
    },
    {
      id: '62f4edd0ab1193001248e055',
      parkId,
      yardId: 'TP',
      ...noInstruction,
      priceList: [
        row('Primeira meia hora', 1099, 769),
        row('Primeira 1 hora', 2199, 1539),
        row('Horas adicionais', 799, 559),
      ],
      discount: discountOf(45),
    },
    {
      id: '64e3b2233c9ba7afa0cc7806',
      parkId,
      yardId: '180',
      accessInstructionTitle: 'Para quem vai ao JK',
      accessInstructionDescription: 'Fale com o Manobrista da garagem',
      priceList: [row('Primeira meia hora', 1999, 1399), row('Horas adicionais', 799, 559)],
      discount: discountOf(30),
    },
    {
      id: '6310e566f5eb330012f73467',
      parkId,
      yardId: 'COFFEE-PLACE',
      ...noInstruction,
      priceList: [
        row('Primeira meia hora', 1499, 1049),
        row('Primeira 1 hora', 2399, 1679),
        row('Horas adicionais', 699, 489),
      ],
      discount: discountOf(30),
    },
  ],
};
