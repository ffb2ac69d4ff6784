/*
 * Checks the placement arithmetic on plain numbers, without drawing anything. Each table row gives
 * a target, the config that matters and the expected place for a 200 × 100 bubble; a second test
 * does the same for the arrow's left edge.
 */
import { Box } from '../overlay/bubble-place';
import { CoachmarkConfig } from './coachmark-config';
import { arrowLeft, placeBubble } from './coachmark-placement';

/**
 * Derives right and bottom, so that a test box can't contradict itself.
 */
function box(left: number, top: number, width: number, height: number): Box {
  return { left, top, width, height, right: left + width, bottom: top + height };
}

describe('A coachmark', () => {
  it.each<[string, Box, Partial<CoachmarkConfig>, { top: number; left: number; isAbove: boolean }]>([
    ['stands above its target', box(20, 400, 350, 40), {}, { top: 268, left: 95, isAbove: true }],
    ['keeps off the top edge', box(20, 140, 350, 40), {}, { top: 24, left: 95, isAbove: true }],
    ['goes below without room', box(20, 132, 350, 40), {}, { top: 196, left: 95, isAbove: false }],
    [
      'stands below when asked',
      box(20, 400, 350, 40),
      { side: 'bottom' },
      { top: 472, left: 95, isAbove: false },
    ],
    [
      'ends with a target at the right',
      box(300, 400, 60, 40),
      { leftPosition: 0 },
      { top: 268, left: 160, isAbove: true },
    ],
    ['takes a fixed place', box(20, 400, 350, 40), { leftPosition: 0 }, { top: 268, left: 0, isAbove: true }],
  ])('%s', (_case, target, config, place) => {
    // With a target at 400, the top is 400 - 100 - 32 = 268; at 140 that gives 8, raised to 24; at
    // 132 it gives 0, which counts as no room.
    const page = { width: 390, height: 844 };
    expect(placeBubble(target, { width: 200, height: 100 }, page, { id: 'target', ...config })).toEqual(
      place,
    );
  });

  it('has its arrow on the bubble, wherever that stands', () => {
    const bubble = box(100, 268, 200, 100);
    const left = (config: Partial<CoachmarkConfig>, target = box(0, 400, 20, 20)): number =>
      arrowLeft(target, bubble, { id: 'target', ...config });

    // A centre at 10 is moved in to 124, then half an arrow is taken off: 110. A centre at 200
    // needs no move: 186.
    expect([left({}), left({}, box(190, 400, 20, 20))]).toEqual([110, 186]);
    expect([left({ farLeftArrow: true }), left({ farRightArrow: true })]).toEqual([100, 286]);
  });
});
