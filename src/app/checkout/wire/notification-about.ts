/*
 * Boils the open requests down to the one thing to tell the driver. The stored status is looked at
 * first and can end the matter before any request is made. Otherwise `mostUrgent` picks one
 * record, `about` turns it into a notification, and a status that waits for the driver is written
 * back to storage.
 */
import { Either, Left, Right } from '../../core/either/either';
import { StorageRepository } from '../../core/storage/storage.repository';
import { RemoteCheckoutApiRecord } from '../records/remote-checkout-api-record';
import { RemoteCheckoutNotification } from '../records/remote-checkout-notification';
import { RemoteCheckoutRequestStatus, RemoteCheckoutStartedBy } from '../records/remote-checkout-request';
import { RemoteCheckoutStatus } from '../records/remote-checkout-status';
import { RemoteCheckoutFailure } from '../records/remote-checkout.failure';

export const OPEN_REQUESTS: readonly RemoteCheckoutRequestStatus[] = ['STARTED', 'CS', 'STILL_PARKED'];

/** What the driver is told about the open requests. A stay that has become long comes first: nobody is asked then. */
export async function notificationAbout(
  getOpenRequests: () => Promise<readonly RemoteCheckoutApiRecord[]>,
  storage: StorageRepository,
): Promise<Either<RemoteCheckoutFailure, RemoteCheckoutNotification>> {
  // Has to precede the call of `getOpenRequests`: a prolonged stay is answered from storage alone,
  // without ids.
  if ((await storage.read('remoteCheckoutStatus')) === RemoteCheckoutStatus.prolongedStay) {
    return Right({ status: RemoteCheckoutStatus.prolongedStay });
  }
  const requests = await getOpenRequests();
  // With nothing open, a stored status is out of date and is removed. The caller gets a Left, so
  // "no open request" arrives as a failure and not as an empty notification.
  if (requests.length === 0) {
    await storage.deleteFromStorage('remoteCheckoutStatus');
    return Left(RemoteCheckoutFailure.failToCommunicateWithTheServer());
  }
  const notification = mostUrgent(requests);
  if (WAITS_FOR_DRIVER.includes(notification.status)) {
    await storage.setStorage('remoteCheckoutStatus', notification.status);
  }
  return Right(notification);
}

/**
 * Only these two are stored; help requested and pending leave storage untouched. Standing below
 * its use is fine, as the function runs after the module has loaded.
 */
const WAITS_FOR_DRIVER = [RemoteCheckoutStatus.confirmCsCheckout, RemoteCheckoutStatus.finishedWithPayment];

/** What waits for the driver comes before what waits for others. */
function mostUrgent(requests: readonly RemoteCheckoutApiRecord[]): RemoteCheckoutNotification {
  const { confirmCsCheckout, finishedWithPayment, helpRequested, pending } = RemoteCheckoutStatus;
  // A started request wins wherever it stands in the list: with a `CS` record first and a
  // `STARTED` one second, the second is told.
  const started = requests.find(({ status }) => status === 'STARTED');
  if (started) {
    const isByService = started.startedBy === RemoteCheckoutStartedBy.cs;
    return about(isByService ? confirmCsCheckout : finishedWithPayment, started);
  }
  // A `CS` request counts as help only once it has a ticket; without one it ends as pending, as
  // `STILL_PARKED` does.
  const inHelp = requests.find((request) => request.status === 'CS' && request.customerServiceTicket);
  return inHelp ? about(helpRequested, inHelp) : { status: pending, stayId: '', remoteCheckoutId: '' };
}

function about(
  status: RemoteCheckoutStatus,
  { _id, stay }: RemoteCheckoutApiRecord,
): RemoteCheckoutNotification {
  return { status, stayId: stay._id, remoteCheckoutId: _id };
}
