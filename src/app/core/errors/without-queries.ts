const QUERY = /\?[^\s"'<>#\\]+/g;

const isPlain = (value: unknown): value is Record<string, unknown> =>
  Array.isArray(value) ||
  (typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype);

/** A copy in which every address ends before its query string, where keys and e-mail addresses stand. */
export function withoutQueries<Value>(value: Value, copies = new Map<unknown, unknown>()): Value {
  if (typeof value === 'string') return value.replace(QUERY, '') as Value;
  if (!isPlain(value)) return value;
  if (copies.has(value)) return copies.get(value) as Value; // a record can hold itself

  const copy = (Array.isArray(value) ? [] : {}) as Record<string, unknown>;
  copies.set(value, copy);
  for (const [key, item] of Object.entries(value)) copy[key] = withoutQueries(item, copies);
  return copy as Value;
}
