const SAME_TAP_MS = 400;
const SAME_PLACE_PX = 30;

/** What a tap presses: an icon's button, a label's field. */
function controlOf({ target }: Event): EventTarget | null {
  const control = target instanceof Element ? target.closest('a, button, label, [role], [tabindex]') : null;
  return (control instanceof HTMLLabelElement ? control.control : control) ?? target;
}

/**
 * Who taps twice means what they saw. The second tap must not reach what the first one has brought up under the
 * finger: a menu would close again, and the next page's button be pressed unread.
 */
export function ignoreSecondTaps(page: GlobalEventHandlers): void {
  let last: { readonly event: MouseEvent; readonly control: EventTarget | null } | undefined;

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
    } else last = { event, control };
  };
  page.addEventListener('click', listener, { capture: true });
}
