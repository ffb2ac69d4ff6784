import { InputMask } from '../text-field/input-masks';
import { checkDate } from './date-check';

const DIGIT = /\d/;
const LETTER = /[A-Za-z]/;
const CAPITAL = /[A-Z]/;

const POSITIONS: Readonly<Record<string, RegExp>> = {
  '9': DIGIT,
  '0': DIGIT,
  A: LETTER,
  X: LETTER,
  x: LETTER,
  S: CAPITAL,
  U: CAPITAL,
  L: /[a-z]/,
  '*': /[A-Za-z\d]/,
};

/**
 * The mask behind a pattern such as "99999-999". A date format may follow it ("99/99::MM/yy"); the date is then
 * checked while it is typed, and `report` gets the message.
 */
export function maskFromPattern(mask: string, report: (message: string) => void): InputMask {
  const [pattern = '', format] = mask.split('::');
  return {
    mask: pattern ? [...pattern].map((character) => POSITIONS[character] ?? character) : /^.*$/,
    postprocessors: format ? [checkDate(format, report)] : [],
  };
}
