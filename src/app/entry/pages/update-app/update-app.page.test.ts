/*
 * Draws the update page for each kind of query parameter and compares the labels of its buttons.
 * The text 'true' takes away the button for later; 'false' and a missing parameter leave both.
 */
import { TestBed } from '@angular/core/testing';
import { UpdateAppPage } from './update-app.page';

describe('UpdateAppPage', () => {
  it.each([
    { isBreakingVersion: 'true', buttons: ['Atualizar agora'] },
    { isBreakingVersion: 'false', buttons: ['Atualizar agora', 'Atualizar depois'] },
    { isBreakingVersion: undefined, buttons: ['Atualizar agora', 'Atualizar depois'] },
  ])('with $isBreakingVersion offers $buttons', async ({ isBreakingVersion, buttons }) => {
    const page = TestBed.createComponent(UpdateAppPage);
    page.componentRef.setInput('isBreakingVersion', isBreakingVersion);
    await page.whenStable();
    const drawn: HTMLElement[] = [...page.nativeElement.querySelectorAll('app-ds-button')];
    // Comparing the whole list checks the order and the number of buttons too.
    expect(drawn.map((button) => button.textContent.trim())).toEqual(buttons);
  });
});
