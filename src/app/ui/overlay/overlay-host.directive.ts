import { Directive, ViewContainerRef, inject } from '@angular/core';
import { ViewContainerHolder } from './view-container-holder';

/** Marks the place, in the root component, where overlays are created. */
@Directive({ selector: '[appOverlayHost]' })
export class OverlayHostDirective {
  constructor() {
    inject(ViewContainerHolder).vcr = inject(ViewContainerRef);
  }
}
