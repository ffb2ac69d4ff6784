/*
 * Runs the real service and component in a small page and watches the document as a user would.
 * The cases follow the service's open flag: taken by the first request, and released on closing,
 * on retiring and when no target is found.
 */
import { Component, ViewContainerRef, inject } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ViewContainerHolder } from '../overlay/view-container-holder';
import { PopoverOptions } from './popover-options';
import { PopoverService } from './popover.service';

@Component({ template: '<main id="main"><section><button id="pay">Pagar</button></section></main>' })
class Page {
  constructor() {
    // Tells the overlay code where it may create components; this has to happen before a popover
    // is opened.
    inject(ViewContainerHolder).vcr = inject(ViewContainerRef);
  }
}

describe('PopoverService', () => {
  // Opens at once, so the tests needn't sit through the 900 ms wait.
  const options: PopoverOptions = { id: 'pay', instantOpen: true, storageKey: 'payButton', doNotShow: true };
  let popovers: PopoverService;

  beforeEach(() => {
    TestBed.createComponent(Page);
    popovers = TestBed.inject(PopoverService);
    vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(10, 300, 100, 40));
  });
  afterEach(() => void vi.restoreAllMocks());

  it('shows one at a time, in the page on top, until it is closed', async () => {
    // Not awaited yet: the flag is set before the service first waits, so the second request is
    // already turned down while the first is still loading.
    const opening = popovers.openPopover(options);
    expect(await popovers.openPopover(options)).toBeUndefined();
    const closed = vi.fn();
    (await opening)?.emitClose.subscribe(closed);
    expect(document.querySelector('#main > section > app-popover')).not.toBeNull();

    document.getElementById('iconClosePopover')?.click();

    expect(closed).toHaveBeenCalledOnce();
    expect(document.querySelector('app-popover')).toBeNull();
    expect(popovers.hasOpenPopover()).toBe(false);
  });

  it('never shows one again that the user has retired', async () => {
    await popovers.openPopover(options);
    document.getElementById('doNotShowPopover')?.click();
    // The mark is stored asynchronously before the popover closes, hence the wait.
    await vi.waitFor(() => expect(popovers.hasOpenPopover()).toBe(false));

    expect(await popovers.openPopover(options)).toBeUndefined();
    expect(popovers.hasOpenPopover()).toBe(false);
  });

  it('is free again when there was nothing to point at', async () => {
    // The missing target ends the request before the seen mark is even looked up.
    expect(await popovers.openPopover({ ...options, id: 'missing' })).toBeUndefined();
    expect(popovers.hasOpenPopover()).toBe(false);
  });
});
