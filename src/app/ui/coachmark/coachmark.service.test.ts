/*
 * Runs the real service against a small page, and looks at what the opener hears, what is left in
 * the document and when nothing opens. The page hands over its view container on creation, so it
 * has to exist before a coachmark is opened. A shared list collects the events in order.
 */
import { Component, ViewContainerRef, inject } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ViewContainerHolder } from '../overlay/view-container-holder';
import { CoachmarkConfig } from './coachmark-config';
import { CoachmarkService } from './coachmark.service';

@Component({ template: '<main id="main"><section><button id="search">Buscar</button></section></main>' })
class Page {
  constructor() {
    inject(ViewContainerHolder).vcr = inject(ViewContainerRef);
  }
}

describe('CoachmarkService', () => {
  const config: CoachmarkConfig = { id: 'search', instantOpen: true, storageKey: 'search' };
  let coachmarks: CoachmarkService;
  let events: string[];

  // Subscribes once the coachmark is there; when none opens, the optional chaining skips it.
  async function open(): Promise<void> {
    const coachmark = await coachmarks.openCoachmark(config);
    coachmark?.emitAction.subscribe(() => events.push('action'));
    coachmark?.emitClose.subscribe(() => events.push('close'));
  }

  beforeEach(() => {
    TestBed.createComponent(Page);
    coachmarks = TestBed.inject(CoachmarkService);
    events = [];
    // Gives every element the same box with a real size, so the outcome doesn't depend on how the
    // test environment lays out the page.
    vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(10, 300, 100, 40));
  });
  afterEach(() => void vi.restoreAllMocks());

  it('tells its opener what closed the coachmark, and nothing when the page did', async () => {
    await open();
    document.getElementById('coachmarkAction')?.click();
    await open();
    document.getElementById('bg-coachmark-component')?.click();
    await open();
    coachmarks.closeCoachmark();

    // The link gives 'action' and 'close', the backdrop the second 'close', and closeCoachmark
    // adds none.
    expect(events).toEqual(['action', 'close', 'close']);
    expect([coachmarks.hasOpenCoachmark(), document.querySelector('app-coachmark')]).toEqual([false, null]);
  });

  it('shows nothing on a page that was left while it waited', async () => {
    const opening = coachmarks.openCoachmark({ ...config, instantOpen: false });
    // The service looks up the storage key before it counts as open, so closing right away would
    // come too early to cancel anything.
    await vi.waitFor(() => expect(coachmarks.hasOpenCoachmark()).toBe(true));
    coachmarks.closeCoachmark();

    expect(await opening).toBeUndefined();
  });

  it('shows no coachmark that its opener has marked as seen', async () => {
    await coachmarks.setCoachmarkControl('search');

    expect(await coachmarks.openCoachmark(config)).toBeUndefined();
    expect(await coachmarks.getCoachmarkControl('search')).toBe(true);
    // An unmarked key gives undefined, not false.
    expect(await coachmarks.getCoachmarkControl('other')).toBeUndefined();
  });
});
