/*
 * Carries out pay-per-stay operations and printed-ticket payments against the backend. Stay and
 * ticket operations run inside `attempt` or `attemptAnswer`, and `refusedBy` turns an error's code
 * into a failure by way of a table for that operation. Lookups of coupons and offers fall back to
 * "none" instead of failing. Some results also touch shared state: a running stay goes to
 * `SingleStayStateService`, and a coupon refused at check-out is taken out of
 * `DiscountStateService`.
 */
import { Injectable, inject } from '@angular/core';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { Either, Left, Right } from '../../core/either/either';
import { Just, Maybe, Nothing } from '../../core/either/maybe';
import { environment } from '../../core/environment/environment';
import { attempt, attemptAnswer } from '../../core/errors/attempt';
import { ServerError } from '../../core/errors/server-error';
import { ServerErrorCode } from '../../core/errors/server-error-code';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData, jsonBody } from '../../core/http/json-body';
import { pathSegment } from '../../core/http/path-segment';
import { toQueryString } from '../../core/http/to-query-string';
import { appInjector } from '../../core/injector/app-injector';
import { ParkingRepository } from '../../parks/repositories/parking.repository';
import { Coupon } from '../../promotions/records/coupon';
import { DiscountsRepository } from '../../promotions/repositories/discounts.repository';
import { DiscountStateService } from '../../promotions/stores/discount-state.service';
import { ActiveStayQuery } from '../../stays/records/active-stay-query';
import { CheckinRequest } from '../../stays/records/checkin-request';
import { SingleActiveStay } from '../../stays/records/single-active-stay';
import { StayType } from '../../stays/records/stay-type';
import { singleStayFromApi } from '../../stays/wire/active-stay-api-record';
import { STAYS_URL, StayCalls } from '../../stays/wire/stay-calls';
import { GrowthRedirectDecision } from '../records/growth-campaign';
import { TicketChargeRequest, TicketChargeResult, TicketQuery, TicketValue } from '../records/printed-ticket';
import { SingleCheckoutRequest } from '../records/single-checkout-request';
import { SinglePaymentFailure, SinglePaymentFailureType } from '../records/single-payment.failure';
import { SinglePaymentRepository } from '../repositories/single-payment.repository';
import { TicketChargeApiRecord, TicketValueApiRecord, ticketValueFromApi } from './printed-ticket-api-record';

type Answer<Value> = Promise<Either<SinglePaymentFailure, Value>>;
type Refusal = (code: string) => SinglePaymentFailure;
/**
 * Maps a backend code to the uncalled factory of its failure. `refusedBy` looks codes up as
 * numbers, so a code in words becomes NaN, finds no entry and gets the fallback.
 */
type Refusals = Readonly<Record<number, Refusal>>;

const TICKETS_URL = `${environment.apiBaseURL}/corvane/stays`;
/**
 * Answers both for "no offer" and for a lookup that failed.
 */
const NO_REDIRECT: GrowthRedirectDecision = { shouldRedirect: false };

/**
 * Codes missing here end as the general communication failure, which still tells the code.
 */
const CHECKIN_REFUSALS: Refusals = {
  [ServerErrorCode.alreadyExistsTicketError]: SinglePaymentFailure.ticketAlreadyBinded,
  [ServerErrorCode.userAlreadyHasOpenStayError]: SinglePaymentFailure.userAlreadyHasOpenStay,
  [ServerErrorCode.noCardsFoundOnWalletError]: SinglePaymentFailure.noCardsFoundOnWallet,
  [ServerErrorCode.noSingleStayServiceOnParkError]: SinglePaymentFailure.noSingleStayServiceOnPark,
  [ServerErrorCode.userHasSingleStayPendingPaymentError]:
    SinglePaymentFailure.userHasSingleStayPendingPayment,
  [ServerErrorCode.subscriberAsSingleStayError]: SinglePaymentFailure.subscriberAsSingleStayError,
};

/**
 * `couponNotValidForGarage` does more than choose a message: `checkOut` reacts to its type.
 */
const CHECKOUT_REFUSALS: Refusals = {
  [ServerErrorCode.noActiveParkStay]: SinglePaymentFailure.noActiveParkStay,
  [ServerErrorCode.activeStayNotFound]: SinglePaymentFailure.activeStayNotFound,
  [ServerErrorCode.veryShortStay]: SinglePaymentFailure.veryShortStay,
  [ServerErrorCode.couponNotValidForGarage]: SinglePaymentFailure.couponNotValidForGarage,
};

const TICKET_VALUE_REFUSALS: Refusals = {
  [ServerErrorCode.ticketAlreadyPaid]: SinglePaymentFailure.ticketAlreadyPaid,
  [ServerErrorCode.ticketNotPayableInApp]: SinglePaymentFailure.ticketNotPayableInApp,
  [ServerErrorCode.ticketNotPayableInAppGarageBlocked]:
    SinglePaymentFailure.ticketNotPayableInAppGarageBlocked,
  [ServerErrorCode.ticketAlreadyPaidInApp]: SinglePaymentFailure.ticketAlreadyPaidInApp,
  [ServerErrorCode.ticketAlreadyPaidInGarage]: SinglePaymentFailure.ticketAlreadyPaidInGarage,
  [ServerErrorCode.ticketCantBeFound]: SinglePaymentFailure.ticketCantBeFound,
};

/**
 * Shorter than the table for the value: a code such as `ticketNotPayableInApp` ends here as
 * `failToChargeStayTicket`.
 */
const TICKET_CHARGE_REFUSALS: Refusals = {
  [ServerErrorCode.ticketAlreadyPaid]: SinglePaymentFailure.ticketAlreadyPaid,
  [ServerErrorCode.ticketAlreadyPaidInApp]: SinglePaymentFailure.ticketAlreadyPaidInApp,
  [ServerErrorCode.ticketAlreadyPaidInGarage]: SinglePaymentFailure.ticketAlreadyPaidInGarage,
  [ServerErrorCode.prepaidCardWithoutCredit]: SinglePaymentFailure.prepaidCardWithoutCredit,
};

/** The refusal that the backend's code stands for, or else the general one; its message tells the code. */
const refusedBy =
  (refusals: Refusals, otherwise: Refusal = SinglePaymentFailure.failToCommunicateWithTheServer) =>
  ({ code }: ServerError): SinglePaymentFailure =>
    (refusals[Number(code)] ?? otherwise)(code);

@Injectable({ providedIn: 'root' })
export class ApiSinglePaymentRepository extends SinglePaymentRepository {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly discounts = inject(DiscountsRepository);
  private readonly discountState = inject(DiscountStateService);
  private readonly http = inject(CustomHttpClient);
  private readonly parks = inject(ParkingRepository);
  private readonly stays = inject(StayCalls);

  /**
   * Uses `attemptAnswer` because the callback returns an Either itself: having no stay is a Left
   * made here, not an error thrown by the call. The empty table sends errors of the call to the
   * general failure.
   */
  override getActiveStay(query?: ActiveStayQuery): Answer<SingleActiveStay> {
    return attemptAnswer(async () => {
      const record = await this.stays.getActive(query);
      if (!record) return Left(SinglePaymentFailure.noActiveStay('p-4'));
      // The type must be checked before the conversion below, which is meant for single stays. The
      // separate code p-10 tells this case from an empty answer.
      if (record.type !== StayType.singleStays) return Left(SinglePaymentFailure.noActiveStay('p-10'));

      const stay = singleStayFromApi(record);
      // The store asks this repository in turn, so it can't be had at construction.
      const { SingleStayStateService } = await import('../../stays/stores/single-stay-state.service');
      // `inject()` works just in an injection context, which is gone after an `await`, so the
      // store comes from `appInjector`. It is filled before the answer is returned, so a caller
      // who has awaited this method finds the stay there.
      appInjector.get(SingleStayStateService).setActiveStay(stay);
      return Right(stay);
    }, refusedBy({}));
  }

  override checkIn(request: CheckinRequest): Answer<void> {
    const { arrivalDate, isCheckinOffline, parkId } = request;
    return attempt(async () => {
      await this.stays.checkIn(`${STAYS_URL}/single/checkin`, request, { arrivalDate });
      // Reached once the check-in has succeeded, so refused ones aren't counted. `void` marks that
      // the check-in doesn't wait for the tracking.
      void this.analytics.trackEvent('[stay]_check-in', { parkId, isCheckinOffline, stayType: 'zibMoving' });
    }, refusedBy(CHECKIN_REFUSALS));
  }

  /**
   * Awaits the answer, unlike its neighbours, because a refused coupon has an effect beyond the
   * failure that is returned.
   */
  override async checkOut(request: SingleCheckoutRequest): Answer<void> {
    const { cardId, qrCode } = request;
    const answer = await attempt(
      () => this.stays.checkOut(`${STAYS_URL}/single/checkout`, qrCode, request, { cardId }),
      refusedBy(CHECKOUT_REFUSALS),
    );
    answer.ifLeft(({ type }) => {
      // The next try goes without it.
      if (type === SinglePaymentFailureType.couponNotValidForGarage) {
        // Called without a coupon, it clears the selection. The failure still reaches the caller,
        // and its message tells the user that the coupon was removed.
        this.discountState.setSelectedZibMovingCoupon();
      }
    });
    return answer;
  }

  override updateActiveStayWithNewArrivalDate(stayId: string, arrivalDate?: number): Answer<void> {
    return attempt(async () => {
      // The id becomes part of the path, so it is encoded. The block body drops the backend's
      // answer, as the caller gets no value.
      await this.http.patch({ url: `${STAYS_URL}/${pathSegment(stayId)}`, data: { arrivalDate } });
    }, refusedBy({}));
  }

  /**
   * Both ids are encoded because they are segments of the path; a slash typed into a ticket code
   * would otherwise change the address.
   */
  override getTicketValue({ parkId, stayId }: TicketQuery): Answer<TicketValue> {
    const url = `${TICKETS_URL}/value/${pathSegment(parkId)}/${pathSegment(stayId)}`;
    return attempt(async () => {
      const answer = await this.http.get<{ data: TicketValueApiRecord }>({ url });
      // Converting inside `attempt` lets a malformed answer come back as a failure too, instead of
      // an exception.
      return ticketValueFromApi(answeredData(answer));
    }, refusedBy(TICKET_VALUE_REFUSALS));
  }

  /** Once the backend has charged the card, nothing in its answer makes a failure of it. */
  override chargeStayTicket({ cardId, parkId, stayId }: TicketChargeRequest): Answer<TicketChargeResult> {
    return attempt(
      async () => {
        const data = { parkId, stayId, cardId };
        const answer = await this.http.post<TicketChargeApiRecord | undefined>({
          url: `${TICKETS_URL}/charge`,
          data,
        });
        // The answer may be empty, hence the optional steps: throwing here would report a failure
        // although the card was charged.
        const charge = answer.data?.data;
        // The inner value wins over the outer one. `??` keeps an inner 0, which `||` would skip.
        // With neither present, 0 is tracked.
        const valueInCents = charge?.value ?? answer.data?.value ?? 0;
        // Analytics gets whole currency units, so 1290 cents are sent as 12.9.
        void this.analytics.trackPurchase({
          amount: valueInCents / 100,
          product: '[corvane-ticket]_ticket_payment',
        });
        // Not awaited, because it looks up the park first and the payer would have to wait for
        // that.
        void this.trackTicketCheckout({ parkId, stayId });
        return { discountPercentage: charge?.discount?.percentage };
      },
      refusedBy(TICKET_CHARGE_REFUSALS, SinglePaymentFailure.failToChargeStayTicket),
    );
  }

  /**
   * Searches with the price before discounts, so a stay of 2000 cents reduced to 1400 is looked up
   * with 2000.
   */
  override getFullDiscountForOpenedStay({ park, value }: SingleActiveStay): Promise<Maybe<Coupon>> {
    return this.getFullDiscountForSingleTicketForParkId(park.id, value.withoutDiscount);
  }

  override getFullDiscountForSingleTicketForParkId(parkId: string, value: number): Promise<Maybe<Coupon>> {
    // `findFullDiscount` is async, so whatever it throws arrives as a rejection and is caught
    // here. A failed search then looks like having no coupon, and the payment can go on.
    return this.findFullDiscount(parkId, value).catch(() => Nothing);
  }

  override shouldRedirectToGrowthBeforeCheckout(): Promise<GrowthRedirectDecision> {
    // A failed search for the offer must not hold up the check-out, so it means no redirect.
    return this.findGrowthOffer().catch(() => NO_REDIRECT);
  }

  private async findGrowthOffer(): Promise<GrowthRedirectDecision> {
    const query = { productType: 'SUBSCRIPTION', flow: 'GROWTH_SINGLE_ALLOWANCE', isGlobal: false } as const;
    const promotions = await this.discounts.getPromotions(query);
    // Takes the first offer. A Left is read as an empty list, and destructuring that gives
    // `undefined`, which the next line handles.
    const [promotion] = promotions.isRight() ? promotions.extract() : [];
    if (!promotion) return NO_REDIRECT;
    // An offer without an id is still passed along, but `shouldRedirect` is then false, so callers
    // must go by that flag and not by the offer's presence.
    return {
      shouldRedirect: Boolean(promotion.id),
      promotionIdForSubscription: promotion.id,
      promotionForSubscription: promotion,
    };
  }

  private async findFullDiscount(parkId: string, value: number): Promise<Maybe<Coupon>> {
    const query = toQueryString({ productType: 'SINGLE', value, parkId });
    const url = `${environment.apiBaseURL}/discount-user/best-discount?${query}`;
    const { data } = jsonBody(await this.http.get<{ data: readonly Coupon[] }>({ url }));
    // Takes the first coupon with a non-empty id that covers at least 100%. A missing percentage
    // counts as 0. Of ('', 100), ('half', 50) and ('all', 100) it picks 'all'.
    const coupon = data?.find(({ discount }) => discount?.id && (discount.percentage ?? 0) >= 100);
    return coupon ? Just(coupon) : Nothing;
  }

  /**
   * Runs after the charge has gone through, and its result isn't used by the payment.
   */
  private async trackTicketCheckout(ticket: TicketQuery): Promise<void> {
    const park = await this.parks.getParkById(ticket.parkId);
    // When the park isn't found, the event is still sent, without the county and the valet flag.
    // The flag is sent as the text "true" or "false".
    const details = park.isRight()
      ? { county: park.extract().county, valet: String(park.extract().physicalParking === 'VALET') }
      : {};
    void this.analytics.trackEvent('[stay]_check-out', { ...ticket, stayType: 'corvane-ticket', ...details });
  }
}
