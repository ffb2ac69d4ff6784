/*
 * Holds one running stay together with the moment up to which its time is counted, and derives
 * from these two the times, texts and park details that readers take as signals. `getActiveStay`
 * gets the stay from the repository, or from the device when there is no network; `setActiveStay`
 * stores it and starts the minute clock. The clock's tick writes `countedAtMs`, which recomputes
 * the derived times, and at some ticks loads the stay again. A failed load empties `activeStay`
 * and stops the clock, while `activeStayZibPass` keeps the last stay.
 */
import { Injectable, computed, inject } from '@angular/core';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { Just, Maybe, Nothing } from '../../core/either/maybe';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { SignalStore } from '../../core/store/signal-store';
import { Park, ParkSoftwareType } from '../../parks/records/park';
import { DiscountStateService } from '../../promotions/stores/discount-state.service';
import { ZibPassFailureType } from '../../subscription/records/zib-pass.failure';
import { ZibPassRepository } from '../../subscription/repositories/zib-pass.repository';
import { OfflineCheckinData } from '../records/offline-stay';
import { zibPassStayOf } from '../records/restored-checkin';
import { parkingTypeOf, qrCodeDataOf } from '../records/stay-park';
import { computeStayTimes } from '../records/stay-times';
import { ZibPassActiveStay } from '../records/zib-pass-active-stay';
import { followDriver } from './follow-driver';
import { MinuteClock } from './minute-clock';
import { OfflineStayDisplay } from './offline-stay-display';
import { StayOnDevice } from './stay-on-device';

interface ZibPassStayState {
  readonly activeStay: Maybe<ZibPassActiveStay>;
  /** The last stay that was held; only `clear` forgets it. */
  readonly activeStayZibPass?: ZibPassActiveStay;
  /** The moment for which the times below hold. */
  readonly countedAtMs: number;
}

const MINUTES_BETWEEN_REFETCHES = 5;
/**
 * The inner quotes make date-fns print the letter h as it is instead of reading it as an hour
 * token, so five past nine gives 09h05.
 */
const HOUR_PATTERN = "HH'h'mm";

/** The running stay of a plan holder, and its clock. */
@Injectable({ providedIn: 'root' })
export class ZibPassStayStateService extends SignalStore<ZibPassStayState> {
  private readonly connectivity = inject(ConnectivityState);
  private readonly device = inject(StayOnDevice);
  private readonly discounts = inject(DiscountStateService);
  private readonly repository = inject(ZibPassRepository);

  /**
   * `recount` just moves the counted moment, whereas `tick` may also go to the backend. Both are
   * arrow functions, so `this` stays the store when the clock calls them.
   */
  private readonly clock = new MinuteClock({
    recount: () => this.updateStayTimeAndTimeLeft(),
    tick: () => void this.tick(),
  });

  /**
   * The last argument is a function, so the kind of user is asked when it is needed and not once
   * while the store is being built.
   */
  private readonly offline = new OfflineStayDisplay(this, zibPassStayOf, () => this.device.isZibPassUser());

  readonly activeStay = this.select('activeStay');
  readonly hasActiveStay = computed(() => this.activeStay().isJust());

  private readonly stay = computed(() => this.activeStay().extract());
  private readonly now = this.select('countedAtMs');
  /**
   * The time comes from state because a computed signal doesn't notice `Date.now()` moving on.
   * Without a write to `countedAtMs` or a new stay, the cached result stays.
   */
  private readonly times = computed(() => computeStayTimes(this.activeStay(), this.now()));

  readonly stayTimeInHourAndMinutes = computed(() => this.times().stayTime);
  readonly timeLeftInHourAndMinutes = computed(() => this.times().timeLeft);
  readonly exceededTimeInHourAndMinutes = computed(() => this.times().exceededTime);
  readonly timeLeftInMinutes = computed(() => this.times().timeLeftInMinutes);
  readonly contractedTimeInMinutes = computed(() => this.times().contractedTimeInMinutes);
  readonly timeLeftInPercentage = computed(() => 100 * this.shareOfTimeLeft());
  readonly timeLeftIn80Percentage = computed(() => 80 * this.shareOfTimeLeft());
  /** Whole minutes since the check-in; infinite without a stay. */
  readonly stayTime = computed(() => {
    const stay = this.stay();
    // date-fns drops the started minute: a check-in at 10:00:50 counted at 10:02:40 gives 1, not
    // 2.
    return stay ? differenceInMinutes(this.now(), stay.checkinTimestamp) : Infinity;
  });

  readonly formattedCheckInTime = computed(() => this.checkInAs(HOUR_PATTERN));
  readonly formattedCheckInDateAndTime = computed(
    () => `${this.checkInAs('dd/MM/yyyy')} - ${this.formattedCheckInTime()}`,
  );
  readonly arrivalTime = computed(() => {
    // Without a stay `now` is compared with itself, which picks the short pattern, and `checkInAs`
    // then gives an empty text. A check-in on an earlier day gets its date in front, such as 03/05
    // - 22h10.
    const isToday = isSameDay(this.stay()?.checkinTimestamp ?? this.now(), this.now());
    return this.checkInAs(isToday ? HOUR_PATTERN : `dd/MM - ${HOUR_PATTERN}`);
  });

  readonly park = computed((): Maybe<Park> => {
    const park = this.stay()?.park;
    return park ? Just(park) : Nothing;
  });
  readonly parkId = computed(() => this.stay()?.park.id ?? '');
  readonly parkAddress = computed(() => this.stay()?.park.street ?? '');
  readonly parkCode = computed(() => this.stay()?.park.code ?? '');
  readonly parkName = computed(() => this.stay()?.park.name ?? '');
  readonly parkingType = computed(() => parkingTypeOf(this.stay()?.park));
  /**
   * Without a stay the left side is undefined, so the answer is false.
   */
  readonly isAutomatedGarage = computed(
    () => this.stay()?.park.softwareType === ParkSoftwareType.automatizada,
  );
  readonly autoTicketCode = computed(() => this.stay()?.autoTicketNumber ?? '');
  readonly qrCodeData = computed(() => qrCodeDataOf(this.stay()));
  readonly vehicleLicensePlate = computed(() => this.stay()?.vehicle.plate ?? '');

  constructor() {
    super();
    // Field initialisers run right after `super()`, so the store handed over here already has its
    // signals, clock and offline display.
    followDriver(this);
  }

  /** Loads the stay: from the backend, or without a network from the device. */
  async getActiveStay(): Promise<void> {
    if (!this.connectivity.isConnected()) {
      await this.restoreOfflineActiveStayFromStorage();
      return;
    }
    // Runs before the request, and so also when the request then fails.
    await this.device.forgetProlongedStay();
    const couponId = this.discounts.selectedUniversalCoupon()?.id;
    const answer = await this.repository.getActiveStayFromAPI({ couponId });

    if (answer.isRight()) {
      const stay = answer.extract();
      // The stay is shown before it is written to the device, so a slow or failing write doesn't
      // hold back the display.
      this.setActiveStay(stay);
      await this.device.keep('zibPass', stay, stay.stayId);
    } else {
      // Just this failure type proves that nothing runs. After any other failure the device keeps
      // its copy, which a later load without a network can still restore, although `activeStay` is
      // emptied in both cases.
      const isOver = answer.extract().type === ZibPassFailureType.noActiveStay;
      if (isOver) await this.device.forgetStayThatIsOver('zibPass');
      this.setActiveStayFail();
    }
  }

  /** Every stay that is set starts the clock anew. */
  setActiveStay(stay: ZibPassActiveStay): void {
    // The stay and its counted moment go in with one update, so the times aren't worked out for a
    // new stay with an old moment. A refetch from `tick` ends here as well, so `start` is also
    // called while the clock is running.
    this.setState({ activeStay: Just(stay), activeStayZibPass: stay, countedAtMs: Date.now() });
    this.clock.start();
  }

  setActiveStayFail(): void {
    // Sets just this one key; `activeStayZibPass` is left alone on purpose of its own rule, that a
    // failed load doesn't forget the last stay.
    this.set('activeStay', Nothing);
    this.checkOutUnsubscribeTimeCount();
  }

  /** Stops the clock. `clear` leaves it running: in the middle of a session its next tick finds the stay again. */
  checkOutUnsubscribeTimeCount(): void {
    this.clock.stop();
  }

  /** Without a network: shows the stay that the device keeps. Gives whether a stay is held afterwards. */
  restoreOfflineActiveStayFromStorage(): Promise<boolean> {
    return this.offline.restore();
  }

  /** Shows the stay of a check-in just made without a network; false when the device doesn't know its park. */
  setOfflineActiveStayFromPayload(checkin: OfflineCheckinData): Promise<boolean> {
    return this.offline.show(checkin);
  }

  updateStayTimeAndTimeLeft(): void {
    this.set('countedAtMs', Date.now());
  }

  protected override getInitialState(): ZibPassStayState {
    return { activeStay: Nothing, countedAtMs: Date.now() };
  }

  private async tick(): Promise<void> {
    // Must come first: the minutes read on the next line are derived from the moment written here.
    this.updateStayTimeAndTimeLeft();
    // With 37 minutes left the remainder is 2 and nothing is loaded; at 35 it is 0 and the stay is
    // fetched. Zero and negative multiples of five match too.
    const isTimeToRefetch = this.timeLeftInMinutes() % MINUTES_BETWEEN_REFETCHES === 0;
    if (isTimeToRefetch && this.connectivity.isConnected()) await this.getActiveStay();
  }

  private shareOfTimeLeft(): number {
    // The fallback to 1 avoids dividing by zero when no minutes are contracted. With 45 of 60
    // minutes left the share is 0.75, which the two public signals turn into 75 and 60.
    return this.timeLeftInMinutes() / (this.contractedTimeInMinutes() || 1);
  }

  private checkInAs(pattern: string): string {
    const stay = this.stay();
    return stay ? format(stay.checkinTimestamp, pattern) : '';
  }
}
