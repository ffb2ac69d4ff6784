/** What starts a card's 3-D Secure check; the order number becomes the charge's code. */
export interface TdsAuthToken {
  readonly accessToken: string;
  readonly orderNumber: string;
}
