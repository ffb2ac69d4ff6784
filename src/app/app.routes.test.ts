/*
 * Holds the route table against the list of route names, so that a name without its page, or a
 * page entered twice, is noticed.
 */
import { appRoutes } from './app.routes';
import { allRouteNames } from './core/routes/route-names';

/**
 * The trim matters: the line breaks at both ends of the template would otherwise yield empty
 * names.
 */
const words = (text: string): string[] => text.trim().split(/\s+/);

/** Who goes there lands on the splash page. */
const NAMES_WITHOUT_PAGE = words(`
  home-map auth-finish-register active-stay-details-zib-pass active-stay-details-zib-moving
  vantro-pass-active-stay-details-old-version digital-ticket-type-ticket retrospective billing-data
  about-promotion-zib-moving tds-auth
`);

describe('appRoutes', () => {
  it('has one entry for every name with a page, and none for the others', () => {
    const entriesOf = (name: string): number => appRoutes.filter(({ path }) => path === name).length;
    const expected = (name: string): number => (NAMES_WITHOUT_PAGE.includes(name) ? 0 : 1);
    // Comparing the offending names with an empty list makes a failure print them.
    expect(allRouteNames.filter((name) => entriesOf(name) !== expected(name))).toEqual([]);
  });
});
