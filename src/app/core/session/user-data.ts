import { Injectable } from '@angular/core';

/**
 * What the stores of the features hold about the signed-in user. Each store adds itself when it is created: one that no
 * page has needed yet holds nothing, and its code isn't fetched to forget it.
 */
@Injectable({ providedIn: 'root' })
export class UserData {
  private readonly ofSession: (() => void)[] = [];
  private readonly choices: (() => void)[] = [];

  /** Forgotten with each look-up of the session too, which can come in the middle of a purchase. */
  forgetWithSession(forget: () => void): void {
    this.ofSession.push(forget);
  }

  /** Forgotten at sign-out only: what the user was looking at and had chosen, and the clocks of their stays. */
  forgetAtSignOut(forget: () => void): void {
    this.choices.push(forget);
  }

  clear(): void {
    for (const forget of this.ofSession) forget();
  }

  clearChoices(): void {
    for (const forget of this.choices) forget();
  }
}
