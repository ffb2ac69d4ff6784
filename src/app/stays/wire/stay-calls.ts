/*
 * Sends the stay requests that do not depend on the plan: reading the running stay, checking in
 * and checking out. The caller passes the URL and any extra fields for the last two, and this
 * class adds the device's id and builds the common body. A successful check-in is also noted on
 * the device, whereas a check-out changes nothing there.
 */
import { Injectable, inject } from '@angular/core';
import { Maybe } from '../../core/either/maybe';
import { environment } from '../../core/environment/environment';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { jsonBody } from '../../core/http/json-body';
import { toQueryString } from '../../core/http/to-query-string';
import { DeviceRepository } from '../../entry/repositories/device.repository';
import { ParkingRepository } from '../../parks/repositories/parking.repository';
import { Coupon } from '../../promotions/records/coupon';
import { ActiveStayQuery } from '../records/active-stay-query';
import { BoardQrResult } from '../records/board-qr-result';
import { CheckinRequest } from '../records/checkin-request';
import { StayOnDevice } from '../stores/stay-on-device';
import { ActiveStayApiRecord } from './active-stay-api-record';

export const STAYS_URL = `${environment.apiBaseURL}/stays`;

interface CheckoutRequest {
  /**
   * Required even without a coupon: the caller then passes Nothing, and `couponId` becomes
   * undefined.
   */
  readonly discount: Maybe<Coupon>;
  readonly isCheckoutOffline?: boolean;
  readonly checkoutOfflineTimestamp?: number;
}

/** What both plans ask the backend alike. Errors pass to the plan's repository. */
@Injectable({ providedIn: 'root' })
export class StayCalls {
  private readonly device = inject(StayOnDevice);
  private readonly devices = inject(DeviceRepository);
  private readonly http = inject(CustomHttpClient);
  private readonly parks = inject(ParkingRepository);

  /** The stay still running, of whichever plan. */
  async getActive(query: ActiveStayQuery = {}): Promise<ActiveStayApiRecord | undefined> {
    const url = `${STAYS_URL}/active?${toQueryString(query)}`;
    const { data: stay } = jsonBody(await this.http.get<{ data?: ActiveStayApiRecord }>({ url }));
    // A record without a `parkId` means that nothing runs, so callers get undefined for it just as
    // for missing data.
    return stay?.parkId ? stay : undefined;
  }

  async checkIn(url: string, request: CheckinRequest, more: object = {}): Promise<void> {
    const deviceIdCheckin = await this.devices.getDeviceId();
    const park = await this.parks.getParkById(request.parkId);
    // Ends the check-in before anything is sent or kept on the device, since the body takes the
    // park's code from this lookup.
    if (park.isLeft()) throw new Error('The park of the check-in was not found');

    const { inputMethod, parkId, qrCodeId, ticketCode, vehicleId } = request;
    // Goes into the body just when there is a ticket code; the park's code alone is not sent as a
    // reference.
    const externalReferences = { ticket: ticketCode, vtReferenceCode: park.extract().code };
    // `more` is spread last, so a plan can add fields and also replace the common ones. A missing
    // offline flag becomes false, and an offline timestamp of 0 counts as not given.
    const data = {
      parkId,
      checkinQrCode: qrCodeId,
      isCheckinOffline: request.isCheckinOffline ?? false,
      deviceIdCheckin,
      plateId: vehicleId,
      checkinOfflineTimestamp: request.checkinOfflineTimestamp || undefined,
      externalReferences: ticketCode ? externalReferences : undefined,
      inputMethod,
      ...more,
    };
    // Awaited before the device is written to, so a refused check-in leaves no trace there.
    await this.http.post({ url, data });
    // The backend has taken it: a full device storage doesn't undo that.
    await this.device.keepNewCheckin(request).catch(() => undefined);
  }

  async checkOut(
    url: string,
    board: Pick<BoardQrResult, 'parkId' | 'qrCodeId'>,
    request: CheckoutRequest,
    more: object = {},
  ): Promise<void> {
    const deviceIdCheckout = await this.devices.getDeviceId();
    // As in `checkIn`, the plan's own fields come last and win. The offline timestamp is passed on
    // as it is, without turning 0 into undefined.
    const data = {
      parkId: board.parkId,
      checkoutQrCode: board.qrCodeId,
      isCheckoutOffline: request.isCheckoutOffline ?? false,
      deviceIdCheckout,
      checkoutOfflineTimestamp: request.checkoutOfflineTimestamp,
      couponId: request.discount.extract()?.id,
      ...more,
    };
    await this.http.patch({ url, data });
  }
}
