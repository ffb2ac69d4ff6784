/** An Ionic button can't take the focus itself: the real one in its shadow tree does. */
export function focusElement(element: Element | null | undefined): void {
  const target = element?.shadowRoot?.querySelector('a, button, input') ?? element;
  if (target instanceof HTMLElement) target.focus({ preventScroll: true });
}
