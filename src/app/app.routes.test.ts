import { appRoutes } from './app.routes';
import { allRouteNames } from './core/routes/route-names';

const words = (text: string): string[] => text.trim().split(/\s+/);

/** Who goes there lands on the splash page. */
const NAMES_WITHOUT_PAGE = words(`
  home-map auth-finish-register active-stay-details-zib-pass active-stay-details-zib-moving
  vantro-pass-active-stay-details-old-version digital-ticket-type-ticket retrospective billing-data
  about-promotion-zib-moving tds-auth
`);

/** Whoever builds a page takes its name off this list. */
const PAGES_TO_COME = words(`
  auth-sign-up auth-forget-email auth-update-email auth-manager auth-personal-info-edit
  security-info-manager auth-change-password auth-forget-password auth-change-email auth-validate-account
  auth-not-received-email-info success-sign-up user-not-found new-success account-removal-modal
  modal-resend-code

  extract stays-common-checkout remote-check-out help-you-check-out monitoring-remote-check-out
  notice-about-check-in

  native-tests

  help-success help service-history help-request frequently-asked category-details help-log

  insurance insurance-loading payment-summary insurance-emotional-finish insurance-select-vehicle
  insurance-values-edit insurance-select-inspection emotional-loading quotation-details success-inspection
  schedule-inspection change-address select-location hired-insurance coverage-details-page
  select-installment add-credit-card data-confirmation confirmation-code

  fav-latest home-parking-list parking-not-partner park-indication park-indication-success
  report-incorrect-data select-stay search-park-to-report

  single-payment-about single-payment-active-stay-details checkin-confirm show-vantro-pass-ad
  single-payment-remember-to-signup single-ticket-select-insert-ticket single-ticket-active-stays-details
  single-ticket-enter-ticket modal-alert-checkin

  select-card-type form-card-add form-add-fuel-card success-card-add success-fuel-card-add card-list
  card-required wallet-select-card pending-payments pending-payment-success regularize-pending
  payment-per-pix

  notification news coupon coupon-success emotional kmv kmv-activate kmv-welcome kmv-partnership
  kmv-success manage-notifications dynamic-campaign-page dynamic-campaign-success partnerships-offer-list
  partnership-loading-screen benefits-specific-partner zibmoving-details generic-success-page
  mgm-launch-screen mgm-terms mgm-main mgm-how-it-works

  qr-scan-vantro-pass-page qr-scan-single-payment-page should-scan-board qr-wrong-ticket-scanned
  digital-ticket-info-valet-parking digital-ticket-info-page1 digital-ticket-info-page2
  digital-ticket-info-page3 vantro-pass-active-stay-details warn-already-checked-in
  vantro-pass-remember-to-checkin digital-ticket-vantro-pass-info-valet-parking
  digital-ticket-vantro-pass-info-page1 digital-ticket-vantro-pass-info-page2
  digital-ticket-vantro-pass-info-page3 stays-common-checkin traveling-checkin background-permission
  sync-request

  vantro-pass-success-signed vantro-pass-how-to-use vantro-pass-sign-up retry-failed-payment
  zibpass-unsubscribe vantro-pass-subscription-central payment-promotion-v1 payment-promotion-v2
  promo-description paid-single-ticket activate-free-trial parks-zibpass-on-map
  vantro-pass-about-free-promotion vantro-pass-success-re-hire first-overdue-allowance zibpass-details
  discounted-stay

  vehicle-debts debts-list payment-history debts-payment-success download-crlv failed-crlv
`);

describe('appRoutes', () => {
  it('has one entry for every name with a page, and none for the others', () => {
    const entriesOf = (name: string): number => appRoutes.filter(({ path }) => path === name).length;
    const expected = (name: string): number => (NAMES_WITHOUT_PAGE.includes(name) ? 0 : 1);
    expect(allRouteNames.filter((name) => entriesOf(name) !== expected(name))).toEqual([]);
  });

  it('leads to the page that says what is still to come from these addresses only', () => {
    const pagesToCome = appRoutes.filter(({ data }) => data?.['pageName'] !== undefined);
    expect(pagesToCome.map(({ path }) => path).sort()).toEqual(PAGES_TO_COME.sort());
  });
});
