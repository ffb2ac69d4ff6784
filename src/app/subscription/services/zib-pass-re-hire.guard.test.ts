/*
 * Opens the promotion page through the real router and checks the address it ends on. Each row
 * sets a query, a session and plan state, and whether an offer is found. The rows without an exact
 * "true" must reach the page even signed out, which shows that the checks apply only to the
 * re-hire link.
 */
import { TestBed } from '@angular/core/testing';
import { Router, provideRouter } from '@angular/router';
import { Just } from '../../core/either/maybe';
import { SessionService, SignStatus } from '../../core/session/session.service';
import { cannedSubscription } from '../../stub-backend/canned/fake-subscription';
import { SubscriptionStatus } from '../records/subscription-info';
import { ZibPassStateService } from '../stores/zib-pass-state.service';
import { subscriptionRoutes } from '../subscription.routes';
import { ZibPassPromotionService } from './zib-pass-promotion.service';

const page = '/vantro-pass-about-free-promotion';

it.each<[string, SubscriptionStatus | 'signed out', boolean, string]>([
  ['', 'signed out', false, page],
  ['?re-hire=no', 'signed out', false, `${page}?re-hire=no`],
  ['?re-hire=true', 'signed out', true, '/auth-sign-in'],
  ['?re-hire=true', 'active', true, '/home-main'],
  ['?re-hire=true', 'active-but-asked-to-cancel', false, '/home-main'],
  ['?re-hire=true', 'active-but-asked-to-cancel', true, `${page}?re-hire=true`],
])(
  'the offer "%s", opened by a driver whose plan is %s, with an offer: %s, leads to %s',
  async (...given) => {
    const [query, status, hasOffer, leadsTo] = given;
    // The subscription routes lack the two pages that a refusal leads to. Without these empty ones
    // the router would reject the navigation as matching no route.
    const others = ['auth-sign-in', 'home-main'].map((path) => ({ path, children: [] }));
    TestBed.configureTestingModule({ providers: [provideRouter([...subscriptionRoutes, ...others])] });
    if (status !== 'signed out') {
      TestBed.inject(SessionService).set('signStatus', SignStatus.authenticated);
      TestBed.inject(ZibPassStateService).set('subscriptionInfo', Just({ ...cannedSubscription(), status }));
    }
    // Replaced before navigating, because the guard awaits this answer while the navigation runs.
    vi.spyOn(TestBed.inject(ZibPassPromotionService), 'setCouponSelected').mockResolvedValue(hasOffer);

    await TestBed.inject(Router).navigateByUrl(page + query);
    expect(TestBed.inject(Router).url).toBe(leadsTo);
  },
);
