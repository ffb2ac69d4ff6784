/*
 * Creates the given component in the shared view container on a click and then hands it its inputs
 * by name.
 */
import { Component, Type, inject, input } from '@angular/core';
import { ButtonComponent } from '../button/button.component';
import { ViewContainerHolder } from './view-container-holder';

/** A button that opens an overlay, as pages do. */
@Component({
  selector: 'app-overlay-demo',
  imports: [ButtonComponent],
  template: `<app-button (click)="open()"><ng-content /></app-button>`,
})
export class OverlayDemoComponent {
  readonly component = input.required<Type<unknown>>();
  readonly inputs = input<Record<string, unknown>>({});

  private readonly container = inject(ViewContainerHolder);

  protected open(): void {
    const overlay = this.container.vcr?.createComponent(this.component());
    // `setInput` runs before the new component's first change detection, so required inputs arrive
    // in time. Without a container there is nothing to set.
    for (const [name, value] of Object.entries(this.inputs())) overlay?.setInput(name, value);
  }
}
