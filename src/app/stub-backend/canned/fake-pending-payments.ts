/*
 * Holds two answers to what a user still owes: nothing, or something in each of the four groups.
 * Each group pairs a status with its data, so the two have to change together. The canned records
 * are put together from shared card, plate and park fragments, to which each entry adds its own
 * ids.
 */
import { PendingPayments } from '../../payments/records/pending-payments';

/**
 * Ties the subscription and the unpaid stays to the card below, so all of them have to use this
 * one value.
 */
const cardId = 'e799cc82-64f5-4d09-9be4-ac10aee37514';
const card = { id: cardId, lastFourdigits: '0010', flag: 'visa' };
const plate = { plate: 'ABC-1234' };
/**
 * Has no id, because each entry that spreads it adds one of its own.
 */
const park = { name: 'Estacionamento Exemplo', street: 'Avenida Paulista' };
/**
 * Check-in and check-out lie 15,165,891 ms apart, a little over 4 hours 12 minutes. Both unpaid
 * stays share these times.
 */
const unpaidStay = {
  usedZibId: false,
  checkinTimestamp: 1663167100468,
  checkoutTimestamp: 1663182266359,
  cardId,
  plate,
};

/**
 * The subscription is a single record, so its empty value is undefined; the other groups hold
 * empty lists, which can be looped over without a check.
 */
export const nothingPending: PendingPayments = {
  subscription: { status: 'NO_RESULTS', data: undefined },
  unpaidStays: { status: 'NO_RESULTS', data: [] },
  overdueStays: { status: 'NO_RESULTS', data: [] },
  corvaneTickets: { status: 'NO_RESULTS', data: [] },
};

/** What a canned start owes: something of every kind. */
export const cannedPendingPayments: PendingPayments = {
  subscription: {
    status: 'RESULTS',
    data: {
      id: 'ce028cae-d319-4cba-8505-d39286cdfd95',
      value: 5990,
      startAt: '2022-08-15T14:28:50.964Z',
      cardId,
      active: true,
      currentPaymentStatus: 'FAILURE',
    },
  },
  unpaidStays: {
    status: 'RESULTS',
    data: [
      {
        _id: '632223846541430012ae53f9',
        stay: {
          ...unpaidStay,
          _id: '632223846541430012ae53f9',
          ticket: '632223846541430012ae53f9',
          parkId: '1003',
          park: { ...park, id: '55c87533' },
        },
        chargeData: { value: 2450, card },
      },
      {
        _id: '55555555',
        stay: {
          ...unpaidStay,
          _id: '55555555',
          ticket: '632223846541430012ae53f9',
          parkId: '55c87533-ce6f-4952-9436-187a748480b8',
          park: { ...park, id: '2645' },
        },
        chargeData: { value: 1542, card },
      },
    ],
  },
  overdueStays: {
    status: 'RESULTS',
    data: [
      {
        _id: '62fecdbd0ad2680013b5c14d',
        value: 3900,
        type: 'overdue-subscription-stays',
        stay: {
          _id: '62fecdbd0ad2680013b5c14d',
          ticket: '632223846541430012ae53f9',
          externalReferences: { ticket: '061958074668' },
          checkinTimestamp: 1660817820000,
          checkoutTimestamp: 1660828620000,
          plate,
          park: { ...park, id: 'fde2' },
        },
      },
    ],
  },
  corvaneTickets: {
    status: 'RESULTS',
    data: [
      {
        _id: '63947141f05029634255217b',
        ticket: '123321123',
        overdueValue: 3000,
        initialPaidValue: 3000,
        startDate: 1657123536166,
        endDate: 1657123820107,
        park: { ...park, id: '1a3' },
      },
    ],
  },
};
