/*
 * Taps twice on a small page and checks which clicks get through to a listener behind the filter.
 * Page, filter and clock are shared by the cases, so each starts with a tap 1000 ms later, too
 * late to count as second to the case before.
 */
import { ignoreSecondTaps } from './second-tap';

describe('A second tap', () => {
  const page = document.createElement('main');
  page.innerHTML = '<div><span id="menu"></span></div><button id="entry"></button><p id="text"></p>';
  // The button sits in a shadow root around the slotted span, so only the event's composed path
  // leads from the span to it.
  page.querySelector('div')!.attachShadow({ mode: 'open' }).innerHTML = '<button><slot></slot></button>';
  ignoreSecondTaps(page);
  const pressed: string[] = [];
  page.addEventListener('click', ({ target }) => pressed.push((target as HTMLElement).id));
  beforeEach(() => void (pressed.length = 0));

  let now = 0;
  const tap = (id: string, { afterMs = 100, x = 100, detail = 1 } = {}): void => {
    const click = new MouseEvent('click', { bubbles: true, clientX: x, clientY: 100, detail });
    now += afterMs;
    // An event's own time is read-only and real; this one puts the taps exactly as far apart as
    // the case asks.
    Object.defineProperty(click, 'timeStamp', { value: now });
    page.querySelector(`#${id}`)!.dispatchEvent(click);
  };

  it.each([
    ['misses what the first one brought up', 'entry', {}, ['menu']],
    ['presses the same button again', 'menu', {}, ['menu', 'menu']],
    ['presses what lies elsewhere', 'entry', { x: 200 }, ['menu', 'entry']],
    ['counts when the screen could be read', 'entry', { afterMs: 500 }, ['menu', 'entry']],
    ['counts when it is a key', 'entry', { detail: 0 }, ['menu', 'entry']],
  ])('%s', (_case, id, second, expected) => {
    tap('menu', { afterMs: 1000 });
    tap(id, second);
    expect(pressed).toEqual(expected);
  });

  // A paragraph is no control, so it is not remembered as a first tap and the button 100 ms later
  // still counts.
  it('counts when the first one pressed nothing', () => {
    tap('text', { afterMs: 1000 });
    tap('entry');
    expect(pressed).toEqual(['text', 'entry']);
  });
});
