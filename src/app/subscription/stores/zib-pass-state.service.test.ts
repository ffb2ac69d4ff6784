/*
 * Exercises the subscription store against the stub backend, from loading to the values derived
 * from what was loaded. Most cases put a subscription or a plan in place and then read the
 * computed signals. The retry case replaces the repository's lookup instead, since it has to count
 * the calls and choose when they fail.
 */
import { TestBed } from '@angular/core/testing';
import { Left, Right } from '../../core/either/either';
import { Just } from '../../core/either/maybe';
import { StorageRepository } from '../../core/storage/storage.repository';
import { cannedSubscription } from '../../stub-backend/canned/fake-subscription';
import { fakePlans } from '../../stub-backend/canned/fake-plans';
import { StubState } from '../../stub-backend/stub-state';
import { SubscriptionInfo } from '../records/subscription-info';
import { SubscriptionPlan, SubscriptionPlanInstallment } from '../records/subscription-plan';
import { ZibPassFailure } from '../records/zib-pass.failure';
import { ZibPassRepository } from '../repositories/zib-pass.repository';
import { ZibPassStateService } from './zib-pass-state.service';

describe('ZibPassStateService', () => {
  let store: ZibPassStateService;

  // Goes through the store's own load, so the signals are read after the same steps as in the app.
  // Fields not given come from the canned subscription.
  const hold = async (subscription: Partial<SubscriptionInfo>): Promise<void> => {
    TestBed.inject(StubState).subscription = { ...cannedSubscription(), ...subscription };
    await store.loadSubscriptionStatus();
  };

  beforeEach(() => (store = TestBed.inject(ZibPassStateService)));

  // The middle row has a failed payment too, yet needs no retry because the cancellation was
  // already asked for.
  it.each([
    ['active', 'failed', true, false, true],
    ['active-but-asked-to-cancel', 'failed', true, true, false],
    ['inactive', 'processed', false, true, false],
  ] as const)(
    'a plan that is %s with a %s payment',
    async (status, monthlyPaymentStatus, hasZibPass, isCanceled, mustRetry) => {
      await hold({ status, monthlyPaymentStatus });
      expect([store.hasZibPass(), store.isCanceled(), store.isNeededToRetryTheSubscriptionPayment()]).toEqual(
        [hasZibPass, isCanceled, mustRetry],
      );
    },
  );

  it('tells a user without a plan from a plan that couldn’t be looked up', async () => {
    await store.loadSubscriptionStatus();
    expect([store.hasZibPass(), store.isCanceled(), store.zibPassValidity()]).toEqual([false, false, '']);
    expect(store.failure()?.errorMessage).toBe('Nenhuma assinatura zibPass encontrada');

    // The forced flag changes hasZibPass alone; isCanceled looks only at the subscription, and
    // there is none.
    store.setForceHasZibPass(true);
    expect([store.hasZibPass(), store.isCanceled()]).toEqual([true, false]);
  });

  it('tries a failed load again three times in the whole run, and no more after that', async () => {
    const noConnection = async (): Promise<ReturnType<typeof Left<ZibPassFailure>>> =>
      Left(ZibPassFailure.failToCommunicateWithTheServer(''));
    const asked = vi
      .spyOn(TestBed.inject(ZibPassRepository), 'getSubscriptionInfo')
      .mockImplementation(noConnection);
    await store.loadSubscriptionStatus();
    // The load resolves after its first answer while the retries run on unawaited, hence the wait.
    // One first call and three retries make 4.
    await vi.waitFor(() => expect(asked).toHaveBeenCalledTimes(4));

    store.clear();
    // Only the fifth call fails; a sixth would succeed and remove the failure. The retries were
    // used up before the clear, which doesn't give them back, so the count stays at 5 and the
    // failure remains.
    asked.mockImplementationOnce(noConnection).mockResolvedValue(Right(cannedSubscription()));
    await store.loadSubscriptionStatus();
    expect(asked).toHaveBeenCalledTimes(5);
    expect(store.hasFailure()).toBe(true);
  });

  it('labels the ways to pay the chosen plan', () => {
    const option = (
      id: string,
      installments: number,
      installmentValue: number,
      discountPercentage = 0,
    ): SubscriptionPlanInstallment => ({
      id,
      installments,
      installmentValue,
      discountPercentage,
    });
    // 0.07 covers the rounding of 7.000000000000001 and 0.125 a discount that keeps a decimal. Two
    // options share 12 parts to settle which one wins a tie.
    const subscriptionPlanInstallments = [
      option('at-once', 1, 79900, 0.07),
      option('first', 12, 6658),
      option('second', 12, 6700, 0.125),
    ];
    const plan: SubscriptionPlan = { ...fakePlans[0]!, months: 12, subscriptionPlanInstallments };
    store.set('subscriptionPlanSelected', Just(plan));

    expect(store.planInstallments().map(({ label }) => label)).toEqual([
      'À vista - R$ 799,00 (7% de desconto)',
      '12 x R$ 66,58',
      '12 x R$ 67,00 (12.5% de desconto)',
    ]);
    // Both 12-part options have the highest count, and the earlier in the list is taken, though
    // the later has a discount.
    expect(store.theBestInstallmentSelected()?.id).toBe('first');
  });

  it('offers the plans there are', async () => {
    // Before anything is loaded or chosen the lists are empty, and the plan type already reads as
    // annual.
    expect([store.selectorPlans(), store.typePlanSelected(), store.planInstallments()]).toEqual([
      [],
      'annual',
      [],
    ]);
    await store.loadPlans();
    expect(store.selectorPlans().map(({ label, value }) => `${label} ${value.id}`)).toEqual([
      'Mensal 1',
      'Anual 3',
    ]);
  });

  it.each([
    ['no choice kept', undefined, true],
    ['the banner closed', false, false],
  ])('with a paused plan and %s, shows the banner: %s', async (_case, kept, isShown) => {
    await hold({ paused: true });
    // With no choice kept, storage is left untouched, so the store's default of showing the banner
    // is what gets tested.
    if (kept !== undefined)
      await TestBed.inject(StorageRepository).setStorage('showPausedZibPassBanner', kept);
    await store.loadPausedZibPassBannerState();
    expect(store.showPausedZibPassBanner()).toBe(isShown);
  });
});
