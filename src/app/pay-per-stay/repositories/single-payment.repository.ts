import { Either } from '../../core/either/either';
import { Maybe } from '../../core/either/maybe';
import { Coupon } from '../../promotions/records/coupon';
import { ActiveStayQuery } from '../../stays/records/active-stay-query';
import { CheckinRequest } from '../../stays/records/checkin-request';
import { SingleActiveStay } from '../../stays/records/single-active-stay';
import { GrowthRedirectDecision } from '../records/growth-campaign';
import { TicketChargeRequest, TicketChargeResult, TicketQuery, TicketValue } from '../records/printed-ticket';
import { SingleCheckoutRequest } from '../records/single-checkout-request';
import { SinglePaymentFailure } from '../records/single-payment.failure';

type Answer<Value> = Promise<Either<SinglePaymentFailure, Value>>;

/** Stays paid one by one, and printed tickets of partner parks. No operation throws. */
export abstract class SinglePaymentRepository {
  /**
   * The stay still running, priced with the coupon; `noActiveStay` when there is none. Whoever asks, the stay also
   * reaches `SingleStayStateService`.
   */
  abstract getActiveStay(query?: ActiveStayQuery): Answer<SingleActiveStay>;
  abstract checkIn(request: CheckinRequest): Answer<void>;
  abstract checkOut(request: SingleCheckoutRequest): Answer<void>;
  /** Moves the day on which a traveller means to be back (milliseconds), or takes it away. */
  abstract updateActiveStayWithNewArrivalDate(stayId: string, arrivalDate?: number): Answer<void>;

  abstract getTicketValue(query: TicketQuery): Answer<TicketValue>;
  abstract chargeStayTicket(request: TicketChargeRequest): Answer<TicketChargeResult>;

  /** The coupon that pays the whole stay, if the user has one. */
  abstract getFullDiscountForOpenedStay(stay: SingleActiveStay): Promise<Maybe<Coupon>>;
  /** The coupon that pays the whole ticket of a park, given its value in cents, if the user has one. */
  abstract getFullDiscountForSingleTicketForParkId(parkId: string, value: number): Promise<Maybe<Coupon>>;
  abstract shouldRedirectToGrowthBeforeCheckout(): Promise<GrowthRedirectDecision>;
}
