import { Injectable, computed, inject } from '@angular/core';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { format } from 'date-fns/format';
import { Just, Maybe, Nothing } from '../../core/either/maybe';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { SignalStore } from '../../core/store/signal-store';
import { Park } from '../../parks/records/park';
import { SinglePaymentFailureType } from '../../pay-per-stay/records/single-payment.failure';
import { SinglePaymentRepository } from '../../pay-per-stay/repositories/single-payment.repository';
import { Card } from '../../payments/records/card';
import { DiscountsRepository } from '../../promotions/repositories/discounts.repository';
import { DiscountStateService } from '../../promotions/stores/discount-state.service';
import { OfflineCheckinData } from '../records/offline-stay';
import { singleStayOf } from '../records/restored-checkin';
import { SingleActiveStay } from '../records/single-active-stay';
import { parkingTypeOf, qrCodeDataOf } from '../records/stay-park';
import { hourAndMinuteText } from '../records/stay-times';
import { followDriver } from './follow-driver';
import { MinuteClock } from './minute-clock';
import { OfflineStayDisplay } from './offline-stay-display';
import { StayOnDevice } from './stay-on-device';

interface SingleStayState {
  readonly activeStay: Maybe<SingleActiveStay>;
  /** The last stay that was held; only `clear` forgets it. */
  readonly activeStayZibMoving?: SingleActiveStay;
  /** The card chosen to pay this stay. */
  readonly card: Maybe<Card>;
  /** The moment for which the times below hold. */
  readonly countedAtMs: number;
}

/** A discount can be larger than the value: nobody gets money back. */
function withoutNegativeValue(stay: SingleActiveStay): SingleActiveStay {
  const withDiscount = Math.max(stay.value.withDiscount, 0);
  return { ...stay, currentValueToPay: withDiscount, value: { ...stay.value, withDiscount } };
}

/** The running pay-per-stay stay: its clock, and what it costs by now. */
@Injectable({ providedIn: 'root' })
export class SingleStayStateService extends SignalStore<SingleStayState> {
  private readonly connectivity = inject(ConnectivityState);
  private readonly device = inject(StayOnDevice);
  private readonly discounts = inject(DiscountStateService);
  private readonly discountsRepository = inject(DiscountsRepository);
  private readonly repository = inject(SinglePaymentRepository);
  private readonly storage = inject(StorageRepository);

  private readonly clock = new MinuteClock({
    recount: () => this.recount(),
    tick: () => void this.tick(),
  });

  private readonly offline = new OfflineStayDisplay(this, singleStayOf);

  private readonly stay = computed(() => {
    const stay = this.state().activeStay.extract();
    return stay && withoutNegativeValue(stay);
  });
  private readonly now = this.select('countedAtMs');

  readonly activeStay = computed((): Maybe<SingleActiveStay> => {
    const stay = this.stay();
    return stay ? Just(stay) : Nothing;
  });
  readonly hasActiveStay = computed(() => this.stay() !== undefined);
  readonly cardSelected = this.select('card');

  /** Whole minutes since the check-in; infinite without a stay. */
  readonly stayTime = computed(() => {
    const stay = this.stay();
    return stay ? differenceInMinutes(this.now(), stay.checkinTimestamp) : Infinity;
  });
  readonly stayTimeInt = computed(() => (this.stay() ? this.stayTime() : 0));
  readonly stayTimeInHourAndMinutes = computed(() => (this.stay() ? hourAndMinuteText(this.stayTime()) : ''));
  readonly formattedArrivedTime = computed(() => {
    const stay = this.stay();
    return stay ? format(stay.checkinTimestamp, 'HH:mm') : '';
  });

  /** In cents, as all values here. */
  readonly valueToPay = computed(() => this.stay()?.currentValueToPay ?? 0);
  readonly valueNoDiscount = computed(() => this.stay()?.value.withoutDiscount ?? 0);
  readonly discountVantro = computed(() => 0 - (this.stay()?.value.discountInReal ?? 0));
  readonly discountInPercent = computed(() => this.stay()?.value.discountInPercent ?? 0);
  readonly parkDiscountPercentage = computed(
    () => this.stay()?.appliedDiscounts.find(({ type }) => type === 'PARK')?.percentage ?? 0,
  );
  /** Reais and cents apart, to be set in two sizes. */
  readonly separatedValueToPay = computed(() => {
    const [int = '', cents = ''] = (this.valueToPay() / 100).toFixed(2).split('.');
    return { int, cents };
  });

  readonly licensePlate = computed(() => this.stay()?.licensePlate ?? '');
  readonly ticketNumber = computed(() => this.stay()?.ticketNo ?? '');
  readonly isTolerancePeriod = computed(() => this.stay()?.isTolerancePeriod ?? false);
  readonly checkInToleranceInMinutes = computed(() => this.stay()?.checkInToleranceInMinutes ?? 0);
  readonly park = computed((): Maybe<Park> => {
    const park = this.stay()?.park;
    return park ? Just(park) : Nothing;
  });
  readonly parkId = computed(() => this.stay()?.park.id ?? '');
  readonly parkAddress = computed(() => this.stay()?.park.street ?? '');
  readonly parkingType = computed(() => parkingTypeOf(this.stay()?.park));
  readonly qrCodeData = computed(() => qrCodeDataOf(this.stay()));

  constructor() {
    super();
    followDriver(this);
  }

  /** Loads the stay: from the backend, or without a network from the device. */
  async getActiveStay(): Promise<void> {
    if (!this.connectivity.isConnected()) {
      await this.restoreOfflineActiveStayFromStorage();
      return;
    }
    await this.device.forgetProlongedStay();
    const answer = await this.repository.getActiveStay({ couponId: this.couponId() });

    if (answer.isRight()) {
      const stay = answer.extract();
      this.keepForReceipt(stay);
      await this.device.keep('zib-moving', stay, stay.id);
      this.setActiveStay(stay);
      if (!this.discounts.selectedZibMovingCoupon()) void this.chooseLoyaltyCoupon();
    } else {
      const isOver = answer.extract().type === SinglePaymentFailureType.noActiveStay;
      if (isOver) await this.device.forgetStayThatIsOver('zib-moving');
      this.setActiveStayFailure();
    }
  }

  /** Every stay that is set starts the clock anew. */
  setActiveStay(stay: SingleActiveStay): void {
    this.setState({ activeStay: Just(stay), activeStayZibMoving: stay, countedAtMs: Date.now() });
    this.clock.start();
  }

  setActiveStayFailure(): void {
    this.set('activeStay', Nothing);
    this.checkOutUnsubscribeTimeCount();
  }

  /** Stops the clock. `clear` leaves it running: in the middle of a session its next tick finds the stay again. */
  checkOutUnsubscribeTimeCount(): void {
    this.clock.stop();
  }

  singlePaymentChangeCard(card: Card): void {
    this.set('card', Just(card));
  }

  /** Without a network: shows the stay that the device keeps. Gives whether a stay is held afterwards. */
  restoreOfflineActiveStayFromStorage(): Promise<boolean> {
    return this.offline.restore();
  }

  /** Shows the stay of a check-in just made without a network; false when the device doesn't know its park. */
  setOfflineActiveStayFromPayload(checkin: OfflineCheckinData): Promise<boolean> {
    return this.offline.show(checkin);
  }

  protected override getInitialState(): SingleStayState {
    return { activeStay: Nothing, card: Nothing, countedAtMs: Date.now() };
  }

  private recount(): void {
    this.set('countedAtMs', Date.now());
  }

  /** The value follows the park's prices. What the backend can't tell now leaves the stay as it is. */
  private async tick(): Promise<void> {
    this.recount();
    if (!this.connectivity.isConnected()) return;
    const answer = await this.repository.getActiveStay({ couponId: this.couponId() });
    if (answer.isRight()) this.setActiveStay(answer.extract());
    else if (!this.hasActiveStay()) this.clock.stop();
  }

  private couponId(): number | undefined {
    return (this.discounts.selectedZibMovingCoupon() ?? this.discounts.selectedUniversalCoupon())?.id;
  }

  /** The loyalty programme's coupon counts without being asked for. */
  private async chooseLoyaltyCoupon(): Promise<void> {
    const coupons = await this.discountsRepository.getCoupons();
    const coupon =
      coupons.isRight() && coupons.extract().find(({ discount }) => discount.flow === 'KMVZIBMOVING');
    if (coupon) this.discounts.setSelectedZibMovingCoupon(coupon);
  }

  /** The receipt opens a help request about this stay. */
  private keepForReceipt({ id, checkinTimestamp, park }: SingleActiveStay): void {
    const title = format(checkinTimestamp, 'dd/MM/yyyy H:mm');
    void this.storage.setStorage('cardActiveStayForSuccessCheckout', { id, title, address: park.street });
  }
}
