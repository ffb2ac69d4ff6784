import { EmbeddedViewRef, Injectable, ViewContainerRef } from '@angular/core';

/** Where sheets, pop-ups and hints are created, above every page: `container.vcr?.createComponent(MySheet)`. */
@Injectable({ providedIn: 'root' })
export class ViewContainerHolder {
  /** Empty until the root component has started. */
  vcr?: ViewContainerRef;

  /** Takes an overlay off the screen and ends its component. */
  remove(overlay: Element): void {
    for (let index = (this.vcr?.length ?? 0) - 1; index >= 0; index--) {
      const view = this.vcr?.get(index) as EmbeddedViewRef<unknown>;
      if (view.rootNodes.includes(overlay)) this.vcr?.remove(index);
    }
    overlay.remove(); // one that stands in a page's template isn't in the container
  }
}
