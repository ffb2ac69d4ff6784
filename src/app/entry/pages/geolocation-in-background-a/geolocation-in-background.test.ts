/*
 * Puts both variants of the background offer through the same clicks and compares where they lead
 * and which events they track. The variants part at 'FAILED': the first tracks the failure and
 * goes on, the second stays and tracks nothing more.
 */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { GeolocationRepository } from '../../../parks/repositories/geolocation.repository';
import { NextPageService } from '../../services/next-page.service';
import { GeolocationInBackgroundBPage } from '../geolocation-in-background-b/geolocation-in-background-b.page';
import { GeolocationInBackgroundAPage } from './geolocation-in-background-a.page';

const DISPLAYED = '[permission]_display_bg_geolocation';
const ACCEPTED = '[permission]_accept_bg_geolocation';
const FAILED = '[permission]_bg_geolocation_failed';

describe('The offer of the position in the background', () => {
  it.each<{ page: Type<unknown>; answer: 'SUCCESS' | 'FAILED'; goesOn: boolean; events: string[] }>([
    { page: GeolocationInBackgroundAPage, answer: 'SUCCESS', goesOn: true, events: [DISPLAYED, ACCEPTED] },
    {
      page: GeolocationInBackgroundAPage,
      answer: 'FAILED',
      goesOn: true,
      events: [DISPLAYED, ACCEPTED, FAILED],
    },
    { page: GeolocationInBackgroundBPage, answer: 'SUCCESS', goesOn: true, events: [DISPLAYED, ACCEPTED] },
    { page: GeolocationInBackgroundBPage, answer: 'FAILED', goesOn: false, events: [DISPLAYED, ACCEPTED] },
  ])('$page.name after $answer: goes on $goesOn', async ({ page, answer, goesOn, events }) => {
    const open = vi.fn(async () => undefined);
    // Overrides must come before the first `TestBed.inject`, which builds the injector and makes
    // later overrides throw.
    TestBed.overrideProvider(NextPageService, { useValue: { open } });
    const track = vi.spyOn(TestBed.inject(AnalyticsRepository), 'trackEvent');
    vi.spyOn(TestBed.inject(GeolocationRepository), 'setupBackgroundLocation').mockResolvedValue(answer);
    const fixture = TestBed.createComponent(page);
    fixture.componentRef.setInput('route', 'card-list');
    await fixture.whenStable();
    // The buttons are told apart by their order in the page: accepting first, declining second.
    const [accept, decline]: HTMLElement[] = fixture.nativeElement.querySelectorAll('ion-button');

    accept?.click();
    await fixture.whenStable();
    // Comparing the whole list of calls also checks their number: one call with 'card-list', or
    // none.
    expect(open.mock.calls).toEqual(goesOn ? [['card-list']] : []);
    // Just the event names are compared, in the order in which they were tracked.
    expect(track.mock.calls.map(([event]) => event)).toEqual(events);

    decline?.click();
    // In the row that stayed on the page this is the first call, which shows that declining still
    // leads on after a failed answer.
    expect(open).toHaveBeenLastCalledWith('card-list');
  });
});
