import { ComponentRef, EmbeddedViewRef, Injectable, Type, ViewContainerRef } from '@angular/core';

/**
 * Where sheets, pop-ups and hints are created, above every page: `container.vcr?.createComponent(MySheet)`, or
 * `openOnce` where the sheet's code comes with the tap.
 */
@Injectable({ providedIn: 'root' })
export class ViewContainerHolder {
  /** Empty until the root component has started. */
  vcr?: ViewContainerRef;

  private readonly shown = new Set<string>();

  /** Loads an overlay and shows it, unless the one of this name is there or on its way: who taps twice wants one. */
  async openOnce<Overlay>(
    name: string,
    load: () => Promise<Type<Overlay>>,
  ): Promise<ComponentRef<Overlay> | undefined> {
    if (this.shown.has(name)) return undefined;
    this.shown.add(name);
    const forget = (): void => void this.shown.delete(name);
    let overlay: ComponentRef<Overlay> | undefined;
    try {
      overlay = this.vcr?.createComponent(await load());
      return overlay;
    } finally {
      if (overlay) overlay.onDestroy(forget);
      else forget();
    }
  }

  /** Takes an overlay off the screen and ends its component. */
  remove(overlay: Element): void {
    for (let index = (this.vcr?.length ?? 0) - 1; index >= 0; index--) {
      const view = this.vcr?.get(index) as EmbeddedViewRef<unknown>;
      if (view.rootNodes.includes(overlay)) this.vcr?.remove(index);
    }
    overlay.remove(); // one that stands in a page's template isn't in the container
  }
}
