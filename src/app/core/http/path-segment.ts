/** An id as one segment of an address; refuses what would lead to another path. */
export function pathSegment(id: string | number): string {
  const text = String(id);
  if (['', '.', '..'].includes(text)) throw new Error(`"${text}" is no id`);
  return encodeURIComponent(text);
}
