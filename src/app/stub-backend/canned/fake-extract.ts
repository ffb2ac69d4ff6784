/*
 * Four statement entries stand ready for a canned start: a single stay, a vehicle debt and two
 * subscriptions, one of them cancelled. The stub extract repository appends them after whatever
 * was paid in the run, in the order written here. Three entries take their park from the shared
 * canned parks and carry a ticket and a discount. The vehicle debt has neither; it names a fixed
 * park with an empty address and adds the plate, the items and the payment progress.
 */
import { ExtractEntry } from '../../checkout/records/extract-entry';
import { fakeParks } from './fake-parks';

/**
 * An entry's address is the street alone, without county or city: the operator's park gives 'Rua
 * dos Jacarandás, 213'. Name and address are copied when the module loads.
 */
const parkOf = ({ name, street }: { name: string; street: string }): ExtractEntry['park'] => ({
  name,
  address: street,
});

/** The statement of a canned start. */
export const cannedExtract: readonly ExtractEntry[] = [
  {
    id: '001',
    status: 'PAID',
    type: 'single-stay',
    park: parkOf(fakeParks.operator),
    value: 10,
    ticket: '123456',
    paymentDateFormatted: '04 de maio de 2022',
    paymentDateTime: '04/05/2022 - 14:42',
    stayedTime: '2h',
    paymentType: { visibleInfo: 'Final 1234', flag: 'visa' },
    discount: {
      description: 'Dia das Mães',
      discountType: 'percentage',
      percentValue: 100,
      currencyValue: 80,
    },
  },
  {
    id: '002',
    status: 'PAID',
    type: 'vehicle-debt',
    park: { name: 'Estadia Avulsa', address: '' },
    value: 80,
    paymentDateFormatted: '07 de Setembro de 2024',
    paymentDateTime: '07/09/2024 - 15:50',
    stayedTime: '3h',
    paymentType: { visibleInfo: 'Final 5678', flag: 'visa' },
    licensePlate: 'ABC-1234',
    title: 'Multa',
    description: 'Pagamento de debitos veiculares',
    installments: 1,
    expectedProcessingLimitInHours: 72,
    paymentRequestProgress: { success: 1, error: 0, inProgress: 0 },
    items: [
      {
        id: 'ID do debito veicular',
        title: 'Multa',
        description: 'Multa por alta velocidade em SP no dia 21/03/2024',
        type: 'VEHICLE_DEBT',
        value: 20,
        interest: 10,
      },
    ],
  },
  {
    id: '003',
    status: 'CANCELED',
    type: 'subscription',
    park: parkOf(fakeParks.secondOnMap),
    value: 80,
    ticket: '78910',
    paymentDateFormatted: '06 de maio de 2022',
    paymentDateTime: '06/05/2022 - 12:42',
    stayedTime: '3h',
    paymentType: { visibleInfo: 'Final 5678', flag: 'visa' },
    discount: { description: 'Natal', discountType: 'amount', currencyValue: 80 },
  },
  {
    id: '004',
    status: 'PAID',
    type: 'subscription',
    park: parkOf(fakeParks.operator),
    value: 10,
    ticket: '123456',
    paymentDateFormatted: '04 de maio de 2022',
    paymentDateTime: '04/06/2022 - 14:42',
    stayedTime: '2h',
    paymentType: { visibleInfo: 'Final 1234', flag: 'visa' },
    discount: {
      description: 'Seja zibPass',
      discountType: 'percentage',
      percentValue: 100,
      currencyValue: 80,
    },
  },
];
