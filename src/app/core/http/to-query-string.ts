/**
 * Flattens a record into a query string by recursion, handing the dotted path down as `prefix`:
 * under `a`, the key `b` gets the name `a.b`. Nested records that hold nothing return an empty
 * text, which is filtered out so that no stray `&` remains.
 */
const isAbsent = (value: unknown): boolean => value === null || value === undefined;

const isNestedRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !(value instanceof Date);

/** {a: {b: 1, c: [2, 3]}} becomes a.b=1&a.c=2&a.c=3; absent values are left out. */
export function toQueryString(record: object, prefix = ''): string {
  return Object.entries(record)
    .filter(([, value]) => !isAbsent(value))
    .flatMap(([key, value]) => {
      const name = prefix ? `${prefix}.${key}` : key;
      const pair = (single: unknown): string =>
        `${encodeURIComponent(name)}=${encodeURIComponent(String(single))}`;

      if (Array.isArray(value)) return value.filter((element) => !isAbsent(element)).map(pair);
      // A `Date` has no entries of its own and would vanish as a record, so it is written as a
      // single value.
      return isNestedRecord(value) ? toQueryString(value, name) : pair(value);
    })
    .filter((part) => part !== '')
    .join('&');
}
