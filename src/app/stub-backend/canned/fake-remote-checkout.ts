/*
 * Makes a closed check-out request, started by the user, with one fixed instant as its start,
 * update, check-in and check-out limit.
 */
import { RemoteCheckoutApiRecord } from '../../checkout/records/remote-checkout-api-record';
import { RemoteCheckoutStartedBy } from '../../checkout/records/remote-checkout-request';

/**
 * Months count from 0, so the 6 is July. UTC keeps the instant the same in any time zone.
 */
const AT = Date.UTC(2022, 6, 7, 13, 48, 56, 764);

/** The request of a canned start: long closed. */
export const cannedRemoteCheckout = (): RemoteCheckoutApiRecord => ({
  _id: '656734afc10085712a0eb24f',
  status: 'CLOSED',
  startedBy: RemoteCheckoutStartedBy.user,
  startedAt: AT,
  updatedCheckoutTimestamp: AT,
  sla: new Date().getDate(),
  stay: {
    _id: '62c6cf303b276f001126b648',
    type: 'CAR',
    checkinTimestamp: AT,
    checkoutLimitTimestamp: AT,
    park: { id: 'park_id', name: 'Park Name', street: 'Park Street' },
    plate: { plate: 'ABC-1234' },
  },
});
