/*
 * Runs a single stay from check-in to check-out on the shared StubState, with no timer or server.
 * Check-in stores a function that yields the stay as it is now, getActiveStay calls it and passes
 * the result to SingleStayStateService, and check-out ends the stay with the chosen card. Tickets,
 * coupons and the redirect decision are constants that do not depend on the stay.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { Just, Maybe } from '../../core/either/maybe';
import { appInjector } from '../../core/injector/app-injector';
import { GrowthRedirectDecision } from '../../pay-per-stay/records/growth-campaign';
import { TicketValue } from '../../pay-per-stay/records/printed-ticket';
import { SingleCheckoutRequest } from '../../pay-per-stay/records/single-checkout-request';
import { SinglePaymentFailure } from '../../pay-per-stay/records/single-payment.failure';
import { SinglePaymentRepository } from '../../pay-per-stay/repositories/single-payment.repository';
import { Coupon } from '../../promotions/records/coupon';
import { CheckinRequest } from '../../stays/records/checkin-request';
import { SingleActiveStay } from '../../stays/records/single-active-stay';
import { SingleStayStateService } from '../../stays/stores/single-stay-state.service';
import { StayOnDevice } from '../../stays/stores/stay-on-device';
import { openedStayCoupon, singleTicketCoupon } from '../canned/fake-coupons';
import { openStay, singleStayNow } from '../stays/running-stays';
import { StubState } from '../stub-state';

/**
 * The amounts fit together: 3000 without discount, less 1000 of discount, leaves the total of
 * 2000. Change them together.
 */
const ticketValue: TicketValue = {
  parkName: 'Avenida Paulista',
  valueTotal: 2000,
  discountValue: 1000,
  valueWithoutDiscount: 3000,
  checkinDateTime: '14/06/2023 9:50',
  totalStayTime: '8 hora e 50 minutos',
};

@Injectable({ providedIn: 'root' })
export class FakeSinglePaymentRepository extends SinglePaymentRepository {
  private readonly device = inject(StayOnDevice);
  private readonly state = inject(StubState);

  override async getActiveStay(): Promise<Either<SinglePaymentFailure, SingleActiveStay>> {
    // The state holds a function or nothing. The optional call gives undefined when no stay is
    // open, which the next line turns into a failure.
    const stay = this.state.singleStay?.();
    if (!stay) return Left(SinglePaymentFailure.noActiveStay('p-6'));
    // The service is looked up when the call runs, not when this repository is built. It receives
    // the same stay that the caller gets.
    appInjector.get(SingleStayStateService).setActiveStay(stay);
    return Right(stay);
  }

  override async checkIn(request: CheckinRequest): Promise<Either<SinglePaymentFailure, void>> {
    // This check comes before anything is written, so a refused check-in leaves the open stay and
    // the device untouched.
    if (this.state.hasOpenStay) return Left(SinglePaymentFailure.userAlreadyHasOpenStay('33'));
    const stay = openStay(request, this.state.vehicles);
    // A function is stored, not a snapshot: singleStayNow runs anew at each read, so the stay can
    // move on between two calls to getActiveStay.
    this.state.singleStay = () => singleStayNow(stay);
    // The parkId comes after the spread, so the id of the park actually opened wins over one in
    // the request.
    await this.device.keepNewCheckin({ ...request, parkId: stay.park.id });
    return Right();
  }

  override async checkOut({ cardId }: SingleCheckoutRequest): Promise<Either<never, void>> {
    // The state first resolves the card id to a card, then finishes the stay with it.
    this.state.finishSingleStay(this.state.payingCard(cardId));
    return Right();
  }

  override updateActiveStayWithNewArrivalDate = async (): Promise<Either<never, void>> => Right();

  override getTicketValue = async (): Promise<Either<never, TicketValue>> => Right(ticketValue);

  /** No ticket can be paid: the page about an empty fuel card wants to be seen too. */
  override async chargeStayTicket(): Promise<Either<SinglePaymentFailure, never>> {
    return Left(SinglePaymentFailure.prepaidCardWithoutCredit('p-5'));
  }

  override getFullDiscountForOpenedStay = async (): Promise<Maybe<Coupon>> => Just(openedStayCoupon);

  override getFullDiscountForSingleTicketForParkId = async (): Promise<Maybe<Coupon>> =>
    Just(singleTicketCoupon);

  override async shouldRedirectToGrowthBeforeCheckout(): Promise<GrowthRedirectDecision> {
    // Always redirects, whichever stay is being checked out.
    return { shouldRedirect: true, promotionIdForSubscription: '123' };
  }
}
