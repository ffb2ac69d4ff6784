/*
 * Fixes the exact text that both address helpers produce. The rows for query strings cover
 * nesting, repeated keys, escaping and absent values; `false` and `0` must stay, since they are
 * values and not gaps.
 */
import { pathSegment } from './path-segment';
import { toQueryString } from './to-query-string';

describe('toQueryString', () => {
  it.each([
    [{ form: 'PARK_ISSUE_REPORT' }, 'form=PARK_ISSUE_REPORT'],
    [{ a: { b: 1, c: [2, 3] } }, 'a.b=1&a.c=2&a.c=3'],
    [{ name: 'São & Cia', open: false, floor: 0 }, 'name=S%C3%A3o%20%26%20Cia&open=false&floor=0'],
    [{ a: null, b: undefined, c: {}, d: [], e: { f: null }, g: [null, 1] }, 'g=1'],
    [{ a: null }, ''],
  ])('writes %o as "%s"', (record, text) => {
    expect(toQueryString(record)).toBe(text);
  });
});

describe('pathSegment', () => {
  it('keeps an id inside its segment', () => {
    // Escaping each slash, question mark and hash keeps the dots harmless: the server sees one
    // segment.
    expect(pathSegment('../user?id=1#x')).toBe('..%2Fuser%3Fid%3D1%23x');
    expect(pathSegment(42)).toBe('42');
  });

  it.each(['', '.', '..'])('refuses "%s", which would lead to another path', (id) => {
    expect(() => pathSegment(id)).toThrow('is no id');
  });
});
