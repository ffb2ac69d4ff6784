/** What the stores of the features hold about the signed-in user. */
export abstract class UserData {
  /** Back to the initial state; also before each look-up of the session. */
  abstract clear(): void;
  /**
   * Offers, coupons and debts that the user was looking at, and the clocks of their stays: gone at sign-out, kept in
   * the middle of a purchase.
   */
  abstract clearChoices(): void;
}
