/*
 * Holds what is known of the user's subscription, the card that pays it, the plans on offer and
 * the plan chosen, and derives from these the values that screens read. The load methods ask the
 * repositories and write to the state; the computed signals follow from it without further calls.
 * A failed lookup is kept in the state, while a failure to load plans goes back to the caller. The
 * banner flag and the retry count live outside that state.
 */
import { Injectable, computed, inject, signal } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { Just, Maybe, Nothing } from '../../core/either/maybe';
import { UserData } from '../../core/session/user-data';
import { StorageRepository } from '../../core/storage/storage.repository';
import { SignalStore } from '../../core/store/signal-store';
import { Card } from '../../payments/records/card';
import { CardRepository } from '../../payments/repositories/card.repository';
import { SubscriptionInfo } from '../records/subscription-info';
import { SubscriptionPlan } from '../records/subscription-plan';
import { ZibPassFailure, ZibPassFailureType } from '../records/zib-pass.failure';
import { ZibPassRepository } from '../repositories/zib-pass.repository';
import { installmentLabel } from './installment-label';

export type PlanType = 'monthly' | 'annual';

interface ZibPassState {
  readonly subscriptionInfo: Maybe<SubscriptionInfo>;
  /** The card that pays the plan. */
  readonly subscriptionCard: Maybe<Card>;
  /** Of the last look at the subscription. */
  readonly failure: Maybe<ZibPassFailure>;
  /** The plan that the user looks at or buys. */
  readonly subscriptionPlanSelected: Maybe<SubscriptionPlan>;
  /**
   * Nothing until a load succeeds; readers then see an empty list.
   */
  readonly subscriptionPlans: Maybe<readonly SubscriptionPlan[]>;
  /** Without a network the device says whether the user holds the plan. */
  readonly forceHasZibPass: boolean;
}

/** For the whole run of the app, however often the subscription is looked at. */
const MOST_RETRIES = 3;

const MONTHLY = 1;
const ANNUAL = 12;

/** Whether the user holds the ZibPass plan, how it stands, and the plans on offer. */
@Injectable({ providedIn: 'root' })
export class ZibPassStateService extends SignalStore<ZibPassState> {
  private readonly cards = inject(CardRepository);
  private readonly repository = inject(ZibPassRepository);
  private readonly storage = inject(StorageRepository);

  /**
   * Only ever counts up, and isn't part of the state, so clearing the store doesn't allow new
   * retries.
   */
  private tries = 0;
  private readonly isPausedBannerShown = signal(false);

  private readonly info = computed(() => this.state().subscriptionInfo.extract());
  private readonly plans = computed(() => this.state().subscriptionPlans.extract() ?? []);
  private readonly planSelected = computed(() => this.state().subscriptionPlanSelected.extract());

  readonly zibPassSubscriptionInfo = this.select('subscriptionInfo');
  readonly subscriptionCard = this.select('subscriptionCard');
  readonly zibpassSubscriptionCard = this.subscriptionCard;
  readonly hasFailure = computed(() => this.state().failure.isJust());
  readonly failure = computed(() => this.state().failure.extract());

  /**
   * A plan whose cancellation was asked for still counts as held, so this and isCanceled can both
   * be true. The forced flag wins over any status, even when no subscription is loaded.
   */
  readonly hasZibPass = computed(() => {
    const status = this.info()?.status;
    return this.state().forceHasZibPass || status === 'active' || status === 'active-but-asked-to-cancel';
  });
  readonly isCanceled = computed(() => {
    const status = this.info()?.status;
    return status === 'active-but-asked-to-cancel' || status === 'inactive';
  });
  readonly isPaused = computed(() => this.info()?.paused === true);
  readonly pauseUntilDate = computed(() => this.info()?.pauseUntilDate);
  readonly dateToPause = computed(() => this.info()?.dateToPause);
  readonly zibPassValidity = computed(() => this.info()?.validUntil ?? '');
  readonly monthlyPaymentStatus = computed(() => this.info()?.monthlyPaymentStatus ?? '');
  /**
   * A failed payment no longer matters once the plan is cancelled or its cancellation was asked
   * for.
   */
  readonly isNeededToRetryTheSubscriptionPayment = computed(
    () => this.monthlyPaymentStatus() === 'failed' && !this.isCanceled(),
  );
  readonly showPausedZibPassBanner = this.isPausedBannerShown.asReadonly();

  readonly zibPassSubscriptionPlan = computed(() => this.info()?.subscriptionPlan);
  readonly currentSubscriptionIsAnnualPlan = computed(
    () => this.zibPassSubscriptionPlan()?.months === ANNUAL,
  );
  readonly zibPassPendingInstallmentsProgress = computed(() => this.info()?.pendingInstallmentsProgress);
  /** The day on which the plan is complete. */
  readonly zibPassPlanDateToBeAbleToCancel = computed(() => this.info()?.validUntil);

  /**
   * A plan's kind is told by its length in months alone; if several have the same length, the
   * first is taken.
   */
  readonly monthlyPlan = computed(() => this.plans().find(({ months }) => months === MONTHLY));
  readonly annualPlan = computed(() => this.plans().find(({ months }) => months === ANNUAL));
  /**
   * A kind of plan that isn't on offer drops out, and the type guard tells the compiler that the
   * values left are defined.
   */
  readonly selectorPlans = computed(() =>
    [
      { label: 'Mensal', value: this.monthlyPlan() },
      { label: 'Anual', value: this.annualPlan() },
    ].filter((option): option is { label: string; value: SubscriptionPlan } => option.value !== undefined),
  );

  readonly subscriptionPlanSelected = this.select('subscriptionPlanSelected');
  /**
   * Anything but a one-month plan reads as annual, including no choice at all.
   */
  readonly typePlanSelected = computed((): PlanType =>
    this.planSelected()?.months === MONTHLY ? 'monthly' : 'annual',
  );
  readonly planBonusSelected = computed(() =>
    (this.planSelected()?.subscriptionPlanBonus ?? []).filter(
      ({ planBonusType }) => planBonusType === 'FREE_TRIAL',
    ),
  );
  private readonly installmentsSelected = computed(
    () => this.planSelected()?.subscriptionPlanInstallments ?? [],
  );
  readonly planInstallments = computed(() =>
    this.installmentsSelected().map((option) => ({ value: option.id, label: installmentLabel(option) })),
  );
  /** The one paid in the most parts. */
  readonly theBestInstallmentSelected = computed(() => {
    // With no options Math.max gives -Infinity, but find on the empty list still returns
    // undefined. On a tie find takes the first option.
    const most = Math.max(...this.installmentsSelected().map(({ installments }) => installments));
    return this.installmentsSelected().find(({ installments }) => installments === most);
  });

  constructor() {
    super();
    inject(UserData).forgetWithSession(() => this.clear());
  }

  /** Done when the first answer is kept; what is tried again after a failure comes later. */
  async loadSubscriptionStatus(): Promise<void> {
    const answer = await this.repository.getSubscriptionInfo();
    if (answer.isRight()) {
      const subscription = answer.extract();
      // Looked up before anything is stored, so that the subscription and its card appear
      // together. If the card can't be had, the subscription is still kept, with Nothing for the
      // card.
      const card = await this.cards.getCardById(subscription.cardId);
      this.setState({
        failure: Nothing,
        subscriptionInfo: Just(subscription),
        subscriptionCard: card.isRight() ? Just(card.extract()) : Nothing,
      });
      return;
    }

    const failure = answer.extract();
    // Having no subscription is a real answer, so asking again would be pointless. Other failures
    // are retried while tries is below 3: with tries at 0, 1 and 2 a new call starts, and at 3 the
    // failure just stays.
    if (failure.type !== ZibPassFailureType.noSubscriptionsFound && this.tries < MOST_RETRIES) {
      this.tries += 1;
      // Not awaited, so the caller gets the first failure without waiting for the retries. The new
      // call can only write after its own await, hence after the failure below is stored, and a
      // later success replaces that failure.
      void this.loadSubscriptionStatus();
    }
    this.setState({ failure: Just(failure), subscriptionInfo: Nothing });
  }

  /**
   * On failure the state is left as it was, so plans loaded earlier remain on offer.
   */
  async loadPlans(): Promise<Either<ZibPassFailure, void>> {
    const answer = await this.repository.getSubscriptionPlans();
    if (answer.isLeft()) return Left(answer.extract());
    this.set('subscriptionPlans', Just(answer.extract()));
    return Right();
  }

  setForceHasZibPass(forceHasZibPass: boolean): void {
    this.set('forceHasZibPass', forceHasZibPass);
  }

  /** Shown while the plan is paused, unless the user closed it. */
  async loadPausedZibPassBannerState(): Promise<void> {
    // Only a missing value falls back to true; a stored false is kept, which || would turn into
    // true.
    const isWanted = (await this.storage.read('showPausedZibPassBanner')) ?? true;
    // Takes isPaused as it stands now and doesn't follow later changes, so the subscription must
    // be loaded before this is called.
    this.isPausedBannerShown.set(this.isPaused() && isWanted);
  }

  protected override getInitialState(): ZibPassState {
    return {
      subscriptionInfo: Nothing,
      subscriptionCard: Nothing,
      failure: Nothing,
      subscriptionPlanSelected: Nothing,
      subscriptionPlans: Nothing,
      forceHasZibPass: false,
    };
  }
}
