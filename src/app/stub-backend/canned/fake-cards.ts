/*
 * Two credit cards share a holder and an expiry two years after the year in which the module
 * loads.
 */
import { Card } from '../../payments/records/card';

const aCard = {
  type: 'credit',
  holderName: 'MARIA EXEMPLO',
  expiryMonth: 12,
  expiryYear: new Date().getFullYear() + 2,
} as const;

export const fakeCards: readonly Card[] = [
  { ...aCard, id: '123', lastFourDigits: '0010', favorite: true, flag: 'visa' },
  { ...aCard, id: '124', lastFourDigits: '0028', favorite: false, flag: 'mastercard' },
];
