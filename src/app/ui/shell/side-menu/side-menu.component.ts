import { Component, effect, model, signal } from '@angular/core';
import { SideBarComponent } from './side-bar.component';

/**
 * The side menu of a header. Its code comes when the page has time, or with the tap that opens it. A browser that
 * couldn't fetch it tries again: a deferred block by itself never would.
 */
@Component({
  selector: 'app-side-menu',
  imports: [SideBarComponent],
  template: `
    @defer (when isHere()) {
      <app-side-bar [menuOpened]="opened()" (closeController)="opened.set(false)" />
    }
  `,
})
export class SideMenuComponent {
  readonly opened = model(false);

  protected readonly isHere = signal(false);

  constructor() {
    const whenIdle = globalThis.requestIdleCallback ?? setTimeout; // Safari has none
    whenIdle(() => void this.fetch().catch(() => undefined));
    effect(() => {
      if (this.opened() && !this.isHere()) void this.fetch();
    });
  }

  private async fetch(): Promise<void> {
    try {
      await import('./side-bar.component');
      this.isHere.set(true);
    } catch (error) {
      this.opened.set(false);
      throw error;
    }
  }
}
