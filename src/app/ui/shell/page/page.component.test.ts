/*
 * Checks the page frame from outside, by what it draws and what taps set off. A helper creates a
 * page with a given header and footer and waits until it has settled. The cases cover the bar's
 * shadow, which footer buttons are drawn and answer, and the named action that leads home.
 */
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { DynamicCampaignService } from '../../../promotions/services/dynamic-campaign.service';
import { AppBarWithBackButtonComponent } from '../app-bars/app-bar-with-back-button.component';
import { PageFooterConfig, PageHeaderConfig } from './page-config';
import { PageComponent } from './page.component';

describe('PageComponent', () => {
  async function open(
    header?: PageHeaderConfig,
    footer?: PageFooterConfig,
  ): Promise<ComponentFixture<PageComponent>> {
    const fixture = TestBed.createComponent(PageComponent);
    fixture.componentRef.setInput('header', header);
    fixture.componentRef.setInput('footer', footer);
    await fixture.whenStable();
    return fixture;
  }

  it('gives its bar a shadow only when asked to, where the bar alone has one', async () => {
    // Takes any fixture, so the same check serves the page and the bar on its own.
    const hasShadow = (page: ComponentFixture<unknown>): boolean =>
      page.nativeElement.querySelector('header').classList.contains('has-shadow');
    const appBar = 'app-bar-with-back-button';

    expect(hasShadow(await open({ appBar }))).toBe(false);
    expect(hasShadow(await open({ appBar, applyShadow: true }))).toBe(true);

    // The bar by itself, with no input set, has the shadow; inside a page it depends on
    // applyShadow.
    const bar = TestBed.createComponent(AppBarWithBackButtonComponent);
    await bar.whenStable();
    expect(hasShadow(bar)).toBe(true);
  });

  it('draws the footer’s buttons in their order, unless it or they are hidden', async () => {
    const taps: string[] = [];
    // One button is hidden and one disabled. The first must not be drawn at all, the second is
    // drawn but must not answer.
    const buttons = ['Continuar', 'Pular', 'Cancelar', 'Voltar'].map((label) => ({
      label,
      role: 'primary' as const,
      hideButton: label === 'Pular',
      disabled: label === 'Voltar',
      onClick: () => taps.push(label),
    }));
    const page = await open(undefined, { buttons });
    const drawn: HTMLElement[] = [...page.nativeElement.querySelectorAll('footer button')];
    // A click on a disabled button sets off no event, so "Voltar" is missing from the taps though
    // it was drawn.
    drawn.forEach((button) => button.click());

    expect(drawn.map((button) => button.textContent.trim())).toEqual(['Continuar', 'Cancelar', 'Voltar']);
    expect(taps).toEqual(['Continuar', 'Cancelar']);

    // An empty list of buttons and a hidden footer both leave no footer element.
    for (const footer of [{ buttons: [] }, { buttons, hideFooter: true }]) {
      expect((await open(undefined, footer)).nativeElement.querySelector('footer')).toBeNull();
    }
  });

  it('clears a campaign’s discounts and goes home for the action "back", not for its own', async () => {
    const onClick = vi.fn();
    const clean = vi.spyOn(TestBed.inject(DynamicCampaignService), 'cleanDiscounts');
    // Mocked, so that no real navigation starts within the test.
    const navigate = vi.spyOn(TestBed.inject(Router), 'navigate').mockResolvedValue(true);
    const buttons = [{ label: 'Voltar', role: 'primary', actionName: 'back', onClick }] as const;

    (await open(undefined, { buttons })).nativeElement.querySelector('footer button').click();
    // Waited for, because the handler first imports the campaign service. The discounts are
    // cleared before navigating, so the next check needs no wait.
    await vi.waitFor(() => expect(navigate).toHaveBeenCalledWith(['/', 'home-main']));
    expect(clean).toHaveBeenCalled();
    expect(onClick).not.toHaveBeenCalled();
  });
});
