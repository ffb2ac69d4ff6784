import { focusElement } from '../device/focus-element';

/** On the page before or nowhere; what lies over the pages, such as a sheet, keeps the focus. */
function isFocusLeftBehind(page: Element): boolean {
  const current = document.activeElement ?? document.body;
  return !page.contains(current) && (current === document.body || page.parentElement!.contains(current));
}

/**
 * Who listens to a page or walks it by keyboard arrives with it: at the heading of a new page, or where they were on
 * one that they come back to. The browser would leave them on the page that is gone.
 */
export function takeFocusAlong(document: Document): void {
  const leftAt = new WeakMap<Element, Element>();
  const awaited = new MutationObserver(() => arriveAtHeading());
  let entered: HTMLElement | undefined;

  /** The heading can come with the page's data, and Ionic shows a page's content only once its parts are drawn. */
  const arriveAtHeading = (): void => {
    const heading = entered?.querySelector<HTMLElement>('h1');
    if (heading && isFocusLeftBehind(entered!)) {
      heading.tabIndex = -1;
      focusElement(heading);
    }
    if (!entered || !isFocusLeftBehind(entered)) awaited.disconnect();
  };

  const keepPlace = ({ target: page }: Event): void => {
    awaited.disconnect();
    const place = document.activeElement;
    if (page instanceof Element && place && page.contains(place)) leftAt.set(page, place);
  };

  const arrive = ({ target: page }: Event): void => {
    if (!(page instanceof HTMLElement) || !page.matches('ion-router-outlet > *')) return;
    if (!isFocusLeftBehind(page)) return;

    const place = leftAt.get(page);
    if (place?.isConnected) return focusElement(place);
    entered = page;
    awaited.observe(page, { subtree: true, childList: true, attributeFilter: ['class'] });
    arriveAtHeading();
  };

  // These events don't bubble; on their way down they pass here all the same.
  document.addEventListener('ionViewWillLeave', keepPlace, { capture: true });
  document.addEventListener('ionViewDidEnter', arrive, { capture: true });
}
