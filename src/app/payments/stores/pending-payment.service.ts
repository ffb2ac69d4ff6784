/*
 * Keeps what the user owes in an app-wide signal store that is emptied together with the session.
 * A load asks the repository, writes the answer and a flag derived from it, and hands the same
 * answer to the caller. Code that only needs to follow the debt reads the two signals instead.
 */
import { Injectable, inject } from '@angular/core';
import { UserData } from '../../core/session/user-data';
import { SignalStore } from '../../core/store/signal-store';
import { PendingPayments, isAnythingOwed } from '../records/pending-payments';
import { PendingPaymentsRepository } from '../repositories/pending-payments.repository';

interface PendingPaymentState {
  readonly pendingPayments?: PendingPayments;
  readonly areTherePendingPayments: boolean;
}

/** What the user still owes. */
@Injectable({ providedIn: 'root' })
export class PendingPaymentService extends SignalStore<PendingPaymentState> {
  private readonly repository = inject(PendingPaymentsRepository);

  readonly pendingPaymentsList = this.select('pendingPayments');
  readonly areTherePendingPayments = this.select('areTherePendingPayments');

  constructor() {
    super();
    inject(UserData).forgetWithSession(() => this.clear());
  }

  /** Loads it anew; after a failure the earlier state stays and nothing comes back. */
  async getPendingPayment(): Promise<PendingPayments | null> {
    const loaded = await this.repository.getPendingPayments();
    if (loaded.isLeft()) return null;
    const pendingPayments = loaded.extract();
    // Both values go in with one call, so the flag can't lag behind the list it was worked out
    // from.
    this.setState({ pendingPayments, areTherePendingPayments: isAnythingOwed(pendingPayments) });
    return pendingPayments;
  }

  /**
   * Before the first load the list is absent while the flag is already false, so only the list
   * tells "not loaded" from "nothing owed".
   */
  protected override getInitialState(): PendingPaymentState {
    return { areTherePendingPayments: false };
  }
}
