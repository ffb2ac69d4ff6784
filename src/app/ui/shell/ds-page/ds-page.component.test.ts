/*
 * Tests two choices of the page frame: whether its header keeps clear of the status bar, and which
 * parts of the footer it draws. Both go through a helper that renders a page at a given address
 * with a fixed header. The banner test then changes the shared stores and looks at the header
 * again after each change.
 */
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { WarningsService } from '../../../parks/stores/warnings.service';
import { PixStatusBannerStateService } from '../../../payments/stores/pix-status-banner-state.service';
import { DsPageFooter } from './ds-page-config';
import { DsPageComponent } from './ds-page.component';

/**
 * The address must be faked before the component is created, as the frame reads it only then.
 */
async function open(url: string, footer?: DsPageFooter): Promise<ComponentFixture<DsPageComponent>> {
  vi.spyOn(TestBed.inject(Router), 'url', 'get').mockReturnValue(url);
  const fixture = TestBed.createComponent(DsPageComponent);
  fixture.componentRef.setInput('header', { appBar: 'header-section', title: 'Ajuda' });
  fixture.componentRef.setInput('footer', footer);
  await fixture.whenStable();
  return fixture;
}

describe('DsPageComponent', () => {
  // Only the home address gives way to banners; its query string doesn't matter.
  it.each([
    { url: '/home-main?parkId=7', clearOfStatusBar: { pix: false, warning: false } },
    { url: '/help', clearOfStatusBar: { pix: true, warning: true } },
  ])('leaves the status bar to a banner above it: $url', async ({ url, clearOfStatusBar }) => {
    const page = await open(url);
    // Waits for the redraw first, else it would see the classes from before the store changed.
    const isClear = async (): Promise<boolean> => {
      await page.whenStable();
      return !page.nativeElement.querySelector('header').classList.contains('under-banner');
    };
    expect(await isClear()).toBe(true);

    const pix = TestBed.inject(PixStatusBannerStateService);
    pix.set('statusPaymentPix', 'PAID');
    expect(await isClear()).toBe(clearOfStatusBar.pix);
    // Removes the payment status, so that what follows depends on the warnings alone.
    pix.clear();

    const warning = { variant: 'brand', description: '', onClick: () => undefined } as const;
    const warnings = TestBed.inject(WarningsService);
    // A warning that is in the list but not shown must not count as a banner.
    warnings.setWarnings([{ ...warning, isShown: false }]);
    expect(await isClear()).toBe(true);
    warnings.setWarnings([{ ...warning, isShown: true }]);
    expect(await isClear()).toBe(clearOfStatusBar.warning);
  });

  const buttons = [{ label: 'Continuar' }];
  const tabs = [{ name: 'Ajuda', icon: 'duvidas', isActive: true }] as const;

  // Empty lists draw nothing, and hideFooter wins over full ones. With both kinds, the buttons
  // stand above the tabs.
  it.each([
    { footer: { buttons: [], tabs: [] }, drawn: [] },
    { footer: { buttons, tabs, hideFooter: true }, drawn: [] },
    { footer: { buttons, tabs }, drawn: ['app-button-bar', 'app-bottom-navigation'] },
    { footer: { tabs }, drawn: ['app-bottom-navigation'] },
  ])('draws of the footer what it holds: $drawn', async ({ footer, drawn }) => {
    const page = await open('/help', footer);
    const parts: Element[] = [...page.nativeElement.querySelectorAll('footer > *')];
    expect(parts.map((part) => part.localName)).toEqual(drawn);
  });
});
