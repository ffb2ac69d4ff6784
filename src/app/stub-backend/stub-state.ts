import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import { User } from '../accounts/records/user';
import { environment } from '../core/environment/environment';
import { Card } from '../payments/records/card';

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

  cards: readonly Card[] = [];
}
