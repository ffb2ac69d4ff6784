/*
 * Flattens each backend record and its stay into the request that the app shows, with timestamps
 * turned into dates.
 */
import { RemoteCheckoutApiRecord } from '../records/remote-checkout-api-record';
import { RemoteCheckoutRequest } from '../records/remote-checkout-request';

export function toRemoteCheckoutRequests(
  records: readonly RemoteCheckoutApiRecord[],
): RemoteCheckoutRequest[] {
  // A check-in that was never corrected falls back to the stay's own. A missing check-out becomes
  // an Invalid Date, since null would otherwise read as 1970.
  return records.map(({ stay, ...request }) => ({
    id: request._id,
    stayId: stay._id,
    title: stay.park.name,
    subtitle: stay.park.street,
    stayType: stay.type,
    stayCheckIn: new Date(stay.checkinTimestamp),
    updateCheckIn: new Date(request.updatedCheckinTimestamp || stay.checkinTimestamp),
    updateCheckOut: new Date(request.updatedCheckoutTimestamp ?? NaN),
    checkoutRequestDate: new Date(request.startedAt),
    serviceForecast: request.sla,
    requestStatus: request.status,
    startedBy: request.startedBy,
    customerServiceTicket: request.customerServiceTicket,
  }));
}
