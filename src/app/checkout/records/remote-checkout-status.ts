/** How far a check-out asked for from afar has come; the value is its stored form. */
export enum RemoteCheckoutStatus {
  pending = 'pending',
  finishedWithPayment = 'finished_with_payment',
  notConfirmed = 'not_confirmed',
  confirmCsCheckout = 'confirm_cs_checkout',
  helpRequested = 'help_requested',
  prolongedStay = 'prolongedStay',
}
