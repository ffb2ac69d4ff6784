/** What two spellings of one address have in common. */
export interface AddressKey {
  readonly number?: string;
  readonly state?: string;
  readonly firstWord?: string;
  /** The words before the number; those of a whole address without one. */
  readonly street: ReadonlySet<string>;
  readonly words: ReadonlySet<string>;
}

const SHORT_FORMS: Readonly<Record<string, string>> = {
  avenida: 'av',
  presidente: 'pres',
  ru: 'rua',
  travessa: 'trv',
  rodovia: 'rod',
  praça: 'pc',
  alameda: 'alm',
  let: 'lote',
  loteamento: 'lt',
};
const LONG_FORM = new RegExp(`\\b(${Object.keys(SHORT_FORMS).join('|')})\\b`, 'g');
const STREET_KINDS = ['rua', 'av', 'estrada', 'trv', 'rod', 'pc', 'alm', 'lt'];

const NUMBER = /\b\d+\b/;
const STATE =
  /\b(ac|ag|al|am|ap|ar|as|at|au|ax|az|ba|be|br|ce|cl|co|df|es|go|ma|mg|ms|mt|pa|pb|pe|pi|pr|rj|rn|ro|rr|rs|sc|se|sp|to)\b/;

const SHARED_WORDS = 0.7;

function normalizeAddress(address: string): string {
  const words = address
    .toLowerCase()
    .replace(/[.,\s-]+/g, ' ')
    .replace(LONG_FORM, (word) => SHORT_FORMS[word] ?? word)
    .trim()
    .split(' ');
  // What stands before the street's kind is the name of a building.
  return words
    .slice(
      Math.max(
        words.findIndex((word) => STREET_KINDS.includes(word)),
        0,
      ),
    )
    .join(' ');
}

export function addressKeyOf(address: string): AddressKey {
  const text = normalizeAddress(address);
  const words = text.split(' ');
  const number = NUMBER.exec(text);
  return {
    number: number?.[0],
    state: STATE.exec(text)?.[0],
    firstWord: words[0],
    street: new Set(text.slice(0, number?.index).trim().split(' ')),
    words: new Set(words),
  };
}

function isMostlyShared(one: ReadonlySet<string>, other: ReadonlySet<string>): boolean {
  const shared = [...one].filter((word) => other.has(word)).length;
  return shared / Math.min(one.size, other.size) > SHARED_WORDS;
}

export function isSameAddress(one: AddressKey, other: AddressKey): boolean {
  if (one.number !== other.number || one.firstWord !== other.firstWord) return false;
  if (one.state && other.state && one.state !== other.state) return false;
  // Two streets of one district share all the words that follow.
  return isMostlyShared(one.street, other.street) && isMostlyShared(one.words, other.words);
}
