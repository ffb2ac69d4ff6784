/** A way to pay; "ticketlog" is the prepaid fuel card. */
export type PaymentMethod = 'credit-card' | 'pix' | 'ticketlog';

/** How a past payment was made. */
export type PaymentType = 'pix' | 'card';
