/*
 * Checks how overlay frames end the component around them. `Host` provides the view container,
 * `open` creates sheets in it and records which of them report their closing, and each spec then
 * closes a frame and looks at the reports and at the page. The sheets are awaited past their exit
 * animation; the pop-up is expected to go at once.
 */
import { Component, ViewContainerRef, inject, output, viewChild } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { BottomSheetComponent } from '../bottom-sheet/bottom-sheet.component';
import { PopUpComponent } from '../pop-up/pop-up.component';
import { ViewContainerHolder } from './view-container-holder';

@Component({
  selector: 'app-test-sheet',
  imports: [BottomSheetComponent],
  template: `
    <app-vantro-bottom-sheet (emitClose)="closed.emit()"><button>Confirmar</button></app-vantro-bottom-sheet>
  `,
})
class TestSheet {
  readonly closed = output();
  readonly frame = viewChild.required(BottomSheetComponent);
}

@Component({ selector: 'app-test-pop-up', imports: [PopUpComponent], template: `<app-pop-up />` })
class TestPopUp {
  readonly frame = viewChild.required(PopUpComponent);
}

@Component({ template: '<button>Abrir</button>' })
class Host {
  /**
   * Stands in for the root component: the holder has no container until this has run, so each spec
   * creates `Host` first.
   */
  constructor() {
    inject(ViewContainerHolder).vcr = inject(ViewContainerRef);
  }
}

describe('Overlay frames', () => {
  async function open(
    count: number,
  ): Promise<{ sheets: TestSheet[]; elements: Element[]; closed: number[] }> {
    const fixture = TestBed.createComponent(Host);
    const closed: number[] = [];
    const sheets = Array.from({ length: count }, (_, index) => {
      const sheet = TestBed.inject(ViewContainerHolder).vcr!.createComponent(TestSheet).instance;
      // Keeps the index, so that `closed` tells both which sheet reported and how often.
      sheet.closed.subscribe(() => closed.push(index));
      return sheet;
    });
    // The frames join the open overlays only after a render, and `frame()` needs the sheet's view
    // to exist.
    await fixture.whenStable();
    // Collected while all are on the page, so that `isConnected` can be asked of an element that
    // has since been removed.
    return { sheets, elements: [...document.querySelectorAll('app-test-sheet')], closed };
  }

  // A little longer than the 100 ms that `openSheet` waits before it ends a frame.
  const exitAnimation = (): Promise<void> => new Promise((resolve) => setTimeout(resolve, 120));

  it('end the component around them, once, and no other of the same kind', async () => {
    const { sheets, elements, closed } = await open(2);

    sheets[0]!.frame().closeBottomSheet();
    // The second call comes while the first is still closing and must not add a second report.
    sheets[0]!.frame().closeBottomSheet();
    await exitAnimation();

    expect(closed).toEqual([0]);
    expect(elements.map((element) => element.isConnected)).toEqual([false, true]);
    expect(TestBed.inject(ViewContainerHolder).vcr).toHaveLength(1);
  });

  it('report the closing of a page of the router, which stays on screen', async () => {
    const { sheets, elements, closed } = await open(1);
    // The frame's parent now counts as a page, so closing emits and releases the focus but leaves
    // the element where it is.
    elements[0]!.classList.add('ion-page');

    sheets[0]!.frame().closeBottomSheet();
    await exitAnimation();

    expect(closed).toEqual([0]);
    expect(elements[0]!.isConnected).toBe(true);
  });

  it('say nothing more when their opener ends them while they close', async () => {
    const { sheets, closed } = await open(1);

    sheets[0]!.frame().closeBottomSheet();
    // Destroys the sheet before the wait is over; the function from `openOverlayFrame` then finds
    // its component destroyed and returns before it emits.
    TestBed.inject(ViewContainerHolder).vcr!.clear();
    await exitAnimation();

    expect(closed).toEqual([]);
  });

  it('close a pop-up at once by a click around its card, not by one on it', async () => {
    const fixture = TestBed.createComponent(Host);
    TestBed.inject(ViewContainerHolder).vcr!.createComponent(TestPopUp);
    await fixture.whenStable();
    const isOpen = (): boolean => document.querySelector('app-test-pop-up') !== null;

    // The click bubbles up to the host, but its target is the card and not the backdrop, so
    // nothing closes.
    document.querySelector<HTMLElement>('app-pop-up article')?.click();
    expect(isOpen()).toBe(true);
    document.querySelector<HTMLElement>('app-pop-up section')?.click();
    expect(isOpen()).toBe(false);
  });
});
