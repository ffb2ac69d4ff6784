/*
 * Runs withoutQueries over one nested report that also contains itself.
 */
import { withoutQueries } from './without-queries';

describe('withoutQueries', () => {
  it('cuts the query off every address, however deep, and leaves the rest', () => {
    const report = {
      message: 'GET https://mail.example/verify?email=ana@example.com&api_key=k failed: {"url":"/a?b=1"}',
      crumbs: [{ data: { url: 'https://api.example/park?zone=1#top', status: 500 } }],
      itself: undefined as unknown,
    };
    report.itself = report;

    const cut = withoutQueries(report);
    // The cut ends at a space or a quote, so the words after the address and the JSON around it
    // survive.
    expect(cut.message).toBe('GET https://mail.example/verify failed: {"url":"/a"}');
    expect(cut.crumbs).toEqual([{ data: { url: 'https://api.example/park#top', status: 500 } }]);
    // The loop has to lead to the copy, not back to the uncut report.
    expect(cut.itself).toBe(cut);
  });
});
