/** What two spellings of one address have in common. */
export interface AddressKey {
  readonly number?: string;
  readonly state?: string;
  readonly firstWord?: string;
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
  return {
    number: NUMBER.exec(text)?.[0],
    state: STATE.exec(text)?.[0],
    firstWord: words[0],
    words: new Set(words),
  };
}

export function isSameAddress(one: AddressKey, other: AddressKey): boolean {
  if (one.number !== other.number || one.firstWord !== other.firstWord) return false;
  if (one.state && other.state && one.state !== other.state) return false;

  const shared = [...one.words].filter((word) => other.words.has(word)).length;
  return shared / Math.min(one.words.size, other.words.size) > SHARED_WORDS;
}
