import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import { User } from '../accounts/records/user';
import { Vehicle } from '../accounts/records/vehicle';
import { ChargeApiRecord } from '../checkout/wire/to-extract-entries';
import { environment } from '../core/environment/environment';
import { Card } from '../payments/records/card';
import { PixQrCode } from '../payments/records/pix-qr-code';
import { PendingPaymentGroup, PendingPayments } from '../payments/records/pending-payments';
import { SingleActiveStay } from '../stays/records/single-active-stay';
import { StayType } from '../stays/records/stay-type';
import { ZibPassActiveStay } from '../stays/records/zib-pass-active-stay';
import { SubscriptionInfo } from '../subscription/records/subscription-info';
import { fakeCards } from './canned/fake-cards';
import { fakePixCode } from './canned/fake-pix-code';
import { cannedPendingPayments, nothingPending } from './canned/fake-pending-payments';
import { cannedPlanStay, cannedSingleStay } from './canned/fake-stays';
import { cannedSubscription } from './canned/fake-subscription';
import { fakeVehicles } from './canned/fake-vehicles';
import { NewCharge, chargeOfStay } from './checkout/stay-charge';
import { FinishedStay } from './stays/finished-stay';

type PaymentMeans = Pick<ChargeApiRecord, 'paymentMethod' | 'card'>;

/** A start with the canned stay, plan and debts in place of an empty one. */
export const startsCanned = environment.fakeStart === 'canned';

/**
 * What this run of the app without a backend knows. All stubs read and change it, so that what the driver does in
 * one place shows in the others; the next start begins anew.
 */
@Injectable({ providedIn: 'root' })
export class StubState {
  /** The signed-in user, now and at every change. */
  readonly userChanges = new BehaviorSubject<User | undefined>(undefined);

  get user(): User | undefined {
    return this.userChanges.value;
  }

  set user(user: User | undefined) {
    this.userChanges.next(user);
  }

  cards: readonly Card[] = fakeCards;
  vehicles: readonly Vehicle[] = fakeVehicles;

  subscription: SubscriptionInfo | undefined = startsCanned ? cannedSubscription() : undefined;
  /** The running stays, told anew each time: their minutes and their value move on. */
  planStay: (() => ZibPassActiveStay) | undefined = startsCanned ? cannedPlanStay : undefined;
  singleStay: (() => SingleActiveStay) | undefined = startsCanned ? () => cannedSingleStay : undefined;
  /** The Pix code that waits for its payment. */
  pixCode: (() => PixQrCode) | undefined = startsCanned ? fakePixCode : undefined;
  pendingPayments: PendingPayments = startsCanned ? cannedPendingPayments : nothingPending;
  /** Newest first. */
  finishedStays: readonly FinishedStay[] = [];
  /** What was paid, newest first. */
  charges: readonly ChargeApiRecord[] = [];

  /** The next check-in is refused until that stay is over. */
  get hasOpenStay(): boolean {
    return (this.planStay ?? this.singleStay) !== undefined;
  }

  /** The pending item with this id is paid, by card or by Pix. */
  settle(itemId: string): void {
    const { unpaidStays, overdueStays, corvaneTickets, ...others } = this.pendingPayments;
    this.pendingPayments = {
      ...others,
      unpaidStays: without(unpaidStays, itemId),
      overdueStays: without(overdueStays, itemId),
      corvaneTickets: without(corvaneTickets, itemId),
    };
  }

  finishPlanStay(): void {
    const stay = this.planStay?.();
    if (stay) this.keepFinished(StayType.subscription, stay, stay.subscriptionSavingsValue);
    this.planStay = undefined;
  }

  /** By a check-out, or by a Pix payment that was confirmed. */
  finishSingleStay(means: PaymentMeans = { paymentMethod: 'pix' }): void {
    const stay = this.singleStay?.();
    if (stay) {
      this.keepFinished(StayType.singleStays, stay, stay.value.discountInReal);
      this.keepCharge({ ...chargeOfStay(stay), ...means });
    }
    this.singleStay = undefined;
  }

  payingCard(cardId: string | undefined): PaymentMeans {
    return { paymentMethod: 'credit-card', card: this.cards.find(({ id }) => id === cardId) };
  }

  /** Whatever is paid shows in the statement. */
  keepCharge(charge: NewCharge): void {
    const _id = `charge-${this.charges.length + 1}`;
    this.charges = [{ ...charge, _id, status: 'PAID', payDate: Date.now() }, ...this.charges];
  }

  private keepFinished(
    type: StayType,
    { checkinTimestamp, park, ticketNumber: id }: SingleActiveStay | ZibPassActiveStay,
    savedInCents: number,
  ): void {
    const finished = { type, id, park, checkinTimestamp, checkoutTimestamp: Date.now(), savedInCents };
    this.finishedStays = [finished, ...this.finishedStays];
  }
}

function without<Item extends { readonly _id: string }>(
  { data }: PendingPaymentGroup<readonly Item[]>,
  itemId: string,
): PendingPaymentGroup<readonly Item[]> {
  const left = data.filter(({ _id }) => _id !== itemId);
  return { status: left.length > 0 ? 'RESULTS' : 'NO_RESULTS', data: left };
}
