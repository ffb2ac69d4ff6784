/** The ways into a subscription. */
export enum SubscriptionFlow {
  SIGNUP_WITH_PROMOTION = 0,
  SIGNUP_WITH_COUPON = 1,
  RETENTION = 2,
  REGULAR = 3,
}
