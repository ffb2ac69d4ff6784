/*
 * Checks the popover's geometry with plain numbers, without a page or a component. A table of
 * targets runs through placeBubble with one bubble, 200 by 100, and compares the whole result, so
 * side, top and left are tested together. A second test keeps the bubble still and asks
 * arrowCentre for the tip's line.
 */
import { Box } from '../overlay/bubble-place';
import { PopoverOptions } from './popover-options';
import { arrowCentre, placeBubble } from './popover-placement';

function box(left: number, top: number, width: number, height: number): Box {
  return { left, top, width, height, right: left + width, bottom: top + height };
}

describe('A popover', () => {
  const screen = { width: 390, height: 844 };

  // Two rows sit right on a limit. A target at 120 leaves 120 - 100 - 20 = 0 above, which is not
  // enough; one that ends at 724 needs 724 + 100 + 20 = 844, which does not fit below on a page of
  // 844.
  it.each<[string, Box, Partial<PopoverOptions>, { top: number; left: number; isAbove: boolean }]>([
    ['stands above its target', box(20, 400, 350, 40), {}, { top: 280, left: 95, isAbove: true }],
    ['goes below without room above', box(20, 120, 350, 40), {}, { top: 180, left: 95, isAbove: false }],
    [
      'goes below when asked',
      box(20, 400, 350, 40),
      { popoverBottom: true },
      { top: 460, left: 95, isAbove: false },
    ],
    [
      'stays above without room below',
      box(20, 684, 350, 40),
      { popoverBottom: true },
      { top: 564, left: 95, isAbove: true },
    ],
    ['starts with a target at the left', box(40, 400, 20, 20), {}, { top: 280, left: 45, isAbove: true }],
    ['keeps off the right edge', box(180, 400, 20, 20), {}, { top: 280, left: 166, isAbove: true }],
    ['ends with a target at the right', box(350, 400, 20, 20), {}, { top: 280, left: 165, isAbove: true }],
    ['keeps off the left edge', box(200, 400, 20, 20), {}, { top: 280, left: 24, isAbove: true }],
    [
      'takes a fixed place',
      box(40, 400, 20, 20),
      { popoverRightPosition: 20 },
      { top: 280, left: 170, isAbove: true },
    ],
  ])('%s', (_case, target, options, place) => {
    expect(placeBubble(target, { width: 200, height: 100 }, screen, { id: 'target', ...options })).toEqual(
      place,
    );
  });

  it('points at its target, or from where it is told', () => {
    // Spans 100 to 300, so the tip may stand from 121 to 279.
    const bubble = box(100, 280, 200, 100);
    const centre = (target: Box, options = {}): number =>
      arrowCentre(target, bubble, { id: 'target', ...options });

    expect(centre(box(150, 400, 20, 20))).toBe(160);
    expect(centre(box(40, 400, 20, 20))).toBe(121);
    expect(centre(box(40, 400, 20, 20), { popoverArrowLeftPosition: 30 })).toBe(151);
    expect(centre(box(40, 400, 20, 20), { popoverArrowRightPosition: 30 })).toBe(249);
    // 279 - 300 lies left of the bubble, so the tip stops at the first line, 121.
    expect(centre(box(40, 400, 20, 20), { popoverArrowRightPosition: 300 })).toBe(121);
  });
});
