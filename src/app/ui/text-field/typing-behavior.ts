import { formatReais } from './reais';

export type TypingBehavior = 'default' | 'plate' | 'name' | 'currency';

/** Where typed characters would land: the text around them, without what they replace. */
export interface TypingPlace {
  readonly before: string;
  readonly after: string;
}

const NAME_CHARACTER = /[A-Za-z\u00C0-\u00FF\s'-]/;
const NOT_IN_A_NAME = /[^A-Za-z\u00C0-\u00FF\s'-]/g;
/** An accent still waiting for its letter stands in the text by itself. */
const NOT_IN_A_NAME_BEING_COMPOSED = /[^A-Za-z\u00C0-\u00FF\s'´`^~¨-]/g;

const PLATE_LENGTH = 7;
const PLATE_POSITIONS = [/[A-Z]/, /[A-Z]/, /[A-Z]/, /\d/, /[A-Z\d]/, /\d/, /\d/];

/** Whether every character may stand in a person's name. */
export function isNameText(text: string): boolean {
  return [...text].every((character) => NAME_CHARACTER.test(character));
}

export function keepNameCharacters(text: string): string {
  return text.replace(NOT_IN_A_NAME, '');
}

function fitsPlate(data: string, { before, after }: TypingPlace): boolean {
  const position = before.replaceAll('-', '').length;
  const length = position + after.replaceAll('-', '').length;
  return length < PLATE_LENGTH && PLATE_POSITIONS[position]!.test(data.toUpperCase());
}

/** Whether typed characters may enter the text at all; what is pasted is cleaned afterwards instead. */
export function acceptsTyping(behavior: TypingBehavior, data: string, place: TypingPlace): boolean {
  if (behavior === 'plate') return fitsPlate(data, place);
  return behavior !== 'name' || isNameText(data);
}

function formatPlate(text: string): string {
  const plate = text
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, '')
    .slice(0, PLATE_LENGTH);
  return plate.length > 3 ? `${plate.slice(0, 3)}-${plate.slice(3)}` : plate;
}

/** The text as the field shows it after a change. */
export function formatTyping(behavior: TypingBehavior, text: string, isComposing = false): string {
  switch (behavior) {
    case 'plate':
      return formatPlate(text);
    case 'name':
      return text.replace(isComposing ? NOT_IN_A_NAME_BEING_COMPOSED : NOT_IN_A_NAME, '');
    case 'currency':
      return formatReais(text);
    default:
      return text;
  }
}
