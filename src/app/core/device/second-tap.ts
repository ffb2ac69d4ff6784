const SAME_TAP_MS = 400;
const SAME_PLACE_PX = 30;
const CONTROLS = 'a, button, label, [role], [tabindex]';

/**
 * What a tap presses: an icon's button, a label's field. Ionic's controls keep the button to themselves, out of reach of
 * `closest`. On a page that is still moving in, nothing.
 */
function controlOf(event: Event): Element | undefined {
  const control = event
    .composedPath()
    .find((each): each is Element => each instanceof Element && each.matches(CONTROLS));
  return control instanceof HTMLLabelElement ? (control.control ?? control) : control;
}

/**
 * Who taps twice means what they saw. The second tap must not reach what the first one has brought up under the
 * finger: a menu would close again, and the next page's button be pressed unread.
 */
export function ignoreSecondTaps(page: GlobalEventHandlers): void {
  let last: { readonly event: MouseEvent; readonly control: Element } | undefined;

  const isSecond = ({ timeStamp, clientX, clientY }: MouseEvent): boolean =>
    last !== undefined &&
    timeStamp - last.event.timeStamp < SAME_TAP_MS &&
    Math.hypot(clientX - last.event.clientX, clientY - last.event.clientY) < SAME_PLACE_PX;

  const listener = (event: MouseEvent): void => {
    if (event.detail === 0) return; // from the keyboard or the app itself
    const control = controlOf(event);
    if (isSecond(event) && control !== last?.control) {
      event.preventDefault();
      event.stopImmediatePropagation();
    } else if (control) last = { event, control };
  };
  page.addEventListener('click', listener, { capture: true });
}
