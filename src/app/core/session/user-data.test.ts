/*
 * Checks that the feature stores take part in forgetting the user. Real stores are created and
 * each is given a leftover value; then the session is cleared in two stages, counting after each
 * how many still hold it.
 */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { VehiclesStateService } from '../../accounts/stores/vehicles-state.service';
import { PendingPaymentService } from '../../payments/stores/pending-payment.service';
import { WalletSignalsStateService } from '../../payments/stores/wallet-signals-state.service';
import { DynamicCampaignService } from '../../promotions/services/dynamic-campaign.service';
import { DiscountStateService } from '../../promotions/stores/discount-state.service';
import { EmotionalStateService } from '../../promotions/stores/emotional-state.service';
import { NotificationsService } from '../../promotions/stores/notifications.service';
import { SingleStayStateService } from '../../stays/stores/single-stay-state.service';
import { ZibPassStayStateService } from '../../stays/stores/zib-pass-stay-state.service';
import { ZibPassStateService } from '../../subscription/stores/zib-pass-state.service';
import { VehicleDebtsService } from '../../vehicle-debts/stores/vehicle-debts.service';
import { SignalStore } from '../store/signal-store';
import { SessionService } from './session.service';

type Store = Type<SignalStore<{ leftover?: string }>>;

/**
 * Emptied by each look-up of the session as well as at sign-out.
 */
const ofSession = [
  NotificationsService,
  PendingPaymentService,
  SingleStayStateService,
  WalletSignalsStateService,
  ZibPassStateService,
  ZibPassStayStateService,
] as unknown as Store[];
/**
 * Emptied at sign-out only. A store moved between the two lists changes the count expected after
 * the first stage.
 */
const choices = [
  DiscountStateService,
  DynamicCampaignService,
  EmotionalStateService,
  VehicleDebtsService,
  VehiclesStateService,
] as unknown as Store[];

// A store that doesn't take part shows the next user what the last one left.
it('sign-out empties every store; a new look at the session leaves what the user had chosen', () => {
  // The stores must exist before anything is cleared, because each registers its own reset when it
  // is created.
  const stores = [...ofSession, ...choices].map((store) => TestBed.inject(store));
  const session = TestBed.inject(SessionService);
  const stillHolding = (): number => stores.filter((store) => store.state().leftover).length;

  for (const store of stores) store.set('leftover', 'of Ana');
  session.clearAll();
  // Of the 11 stores, the 6 of the session are empty now and the 5 with choices still hold theirs.
  expect(stillHolding()).toBe(choices.length);
  session.forgetUser();
  expect(stillHolding()).toBe(0);
});
