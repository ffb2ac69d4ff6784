import { MaskitoOptions } from '@maskito/core';

/** The positions that a typed text is fitted to: fixed characters, and classes of one character each. */
export type InputMask = Pick<MaskitoOptions, 'mask' | 'preprocessors' | 'postprocessors'>;

const DIGIT = /\d/;
const LETTER = /[A-Z]/;
const LETTER_OR_DIGIT = /[A-Z0-9]/;

const digits = (count: number): RegExp[] => Array<RegExp>(count).fill(DIGIT);

/** (99) 99999-9999 */
export const phoneMask: InputMask = {
  mask: ['(', ...digits(2), ')', ' ', ...digits(5), '-', ...digits(4)],
};

/** 999.999.999-99 */
export const cpfMask: InputMask = {
  mask: [...digits(3), '.', ...digits(3), '.', ...digits(3), '-', ...digits(2)],
};

/** A licence plate of the old form (ABC-1234) or the Mercosul form (ABC-1D23). */
export const plateMask: InputMask = {
  mask: [LETTER, LETTER, LETTER, '-', DIGIT, LETTER_OR_DIGIT, DIGIT, DIGIT],
  preprocessors: [({ elementState, data }) => ({ elementState, data: data.toUpperCase() })],
};

/** 9999999999-99, the code printed on the partner operator's parking ticket. */
export const ticketCorvane: InputMask = { mask: [...digits(10), '-', ...digits(2)] };

/** 9999 9999 9999 9999 */
export const cardNumberMask: InputMask = {
  mask: [...digits(4), ' ', ...digits(4), ' ', ...digits(4), ' ', ...digits(4)],
};

/** 99/99, the month and the two-digit year of a card's expiry. */
export const dateMMYYMask: InputMask = { mask: [...digits(2), '/', ...digits(2)] };
