import { CardCvv } from './card-cvv';
import { CardHolderName } from './card-holder-name';
import { CardMonth } from './card-month';
import { CardNumber } from './card-number';
import { CardYear } from './card-year';

export const CARD_FLAGS = ['visa', 'mastercard', 'amex', 'ticketlog', 'generic'] as const;

/** The brand, which is also the name of its icon. "ticketlog" marks a fuel card, every other a credit card. */
export type CardFlag = (typeof CARD_FLAGS)[number];

/** A card saved in the user's wallet. */
export interface Card {
  readonly id: string;
  readonly holderName: string;
  readonly type: string;
  readonly favorite: boolean;
  readonly lastFourDigits: string;
  readonly expiryMonth: number;
  readonly expiryYear: number;
  readonly flag: CardFlag;
}

/** What a card form hands over to create a card. */
export interface CardProps {
  readonly cardNumber: CardNumber;
  readonly code: CardCvv;
  /** Absent where the form doesn't ask for it: a fuel card's. */
  readonly holder?: CardHolderName;
  readonly month: CardMonth;
  readonly year: CardYear;
}
