/*
 * Drives the dialog through its service, as a page would, and checks which parts are drawn. Both
 * tests reuse one fixture across several configs, so a part left over from the previous dialog
 * would make them fail.
 */
import { Component } from '@angular/core';
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { DialogConfig } from './dialog-config';
import { DialogComponent } from './dialog.component';
import { DialogService } from './dialog.service';

@Component({ selector: 'app-savings', template: 'Economia' })
class Savings {}

describe('The dialog', () => {
  let fixture: ComponentFixture<DialogComponent>;
  const element = (): HTMLElement => fixture.nativeElement;
  // Results come in the order of this list, not in that of the document.
  const parts = (): string[] =>
    ['app-savings', 'img', 'h2', 'p', 'footer'].filter((part) => element().querySelector(part));

  async function show(config: DialogConfig): Promise<void> {
    TestBed.inject(DialogService).open(config);
    await fixture.whenStable();
  }

  beforeEach(() => {
    fixture = TestBed.createComponent(DialogComponent);
  });

  it('draws what its config holds, a new one in place of the last', async () => {
    // A component displaces the image, a title without a description is left out, and an empty
    // list of buttons draws no footer.
    const cases: [DialogConfig, string[]][] = [
      [{ component: Savings, image: 'pin' }, ['app-savings']],
      [{ image: 'pin', title: 'Só o título' }, ['img']],
      [{ title: 'Título', description: 'Texto', buttons: [] }, ['h2', 'p']],
      [{ buttons: [{ label: 'OK' }] }, ['footer']],
    ];
    for (const [config, shown] of cases) {
      await show(config);
      expect(parts()).toEqual(shown);
    }
  });

  it('closes by its icon and by a tap around the card, and draws the next one', async () => {
    const dialog = TestBed.inject(DialogService);

    // The second round also proves that a dialog opens again after a close.
    for (const closer of ['[aria-label=Fechar]', '.background-pop-up']) {
      await show({ description: 'Texto' });
      element().querySelector<HTMLElement>(closer)?.click();
      await fixture.whenStable();

      expect([dialog.isOpen(), dialog.config(), parts()]).toEqual([false, undefined, []]);
      expect(element().getAttribute('role')).toBeNull();
    }
  });
});
