import type { Layer, Point } from './lottie.ts';
import { box, ease, fill, group, layer, oval, over, path, scene, stroke } from './lottie.ts';

// A car on its way through the city, a place to park always above it. On the brand colour; its end meets its start.

const FRAMES = 180;
const GROUND = 306;

/** Something by the road: it comes up on the right, passes by and is gone on the left. */
function passing(
  name: string,
  { turn, y, flat }: Passing,
  ...shapes: Parameters<typeof group>[1][]
): Layer[] {
  // It is there twice, a whole loop apart, so that the one half-way at the end is also half-way at the start.
  return [0, -FRAMES].map((shift) => {
    const from = Math.round(turn * FRAMES) + shift;
    const to = from + FRAMES;
    return layer(
      shift ? `${name} before` : name,
      {
        from,
        to,
        at: over([from, [334, y], ease.even], [to, [66, y]]),
        scale: over<Point>(
          [from, flat, ease.out],
          [from + 26, [100, 100]],
          [to - 26, [100, 100], ease.in],
          [to, flat],
        ),
      },
      ...shapes,
    );
  });
}

interface Passing {
  /** When it comes up, from 0 to 1 of the loop. */
  readonly turn: number;
  readonly y: number;
  /** Its scale before it has come up. */
  readonly flat: Point;
}

function house(turn: number, width: number, height: number, colour: string): Layer[] {
  const windows = Array.from({ length: Math.floor(height / 30) }, (_, floor) =>
    [-0.2, 0.2].map((side) => box([width * side - 5, 16 - height + floor * 26], 10, 12, 3)),
  );
  return passing(
    `house ${turn}`,
    { turn, y: GROUND, flat: [100, 0] },
    group({}, ...windows.flat(), fill('#ffffff', 28)),
    group({}, box([-width / 2, -height], width, height, 8), fill(colour)),
  );
}

const mark = (turn: number): Layer[] =>
  passing(
    `mark ${turn}`,
    { turn, y: GROUND + 22, flat: [0, 100] },
    path('M-13 0 L13 0'),
    stroke('#956eff', 4),
  );

const wheel = (x: number): Layer =>
  layer(
    `wheel at ${x}`,
    { parent: 'car', at: [x, 57], turn: over([0, 0, ease.even], [FRAMES, 360 * 4]) },
    group({}, path('M-6 0 L6 0'), path('M0 -6 L0 6'), stroke('#956eff', 2.4)),
    group({}, oval([0, 0], 17), fill('#ffffff')),
    group({}, oval([0, 0], 31), fill('#240545')),
  );

/** Up and down and up again, as often as it fits. */
const bobbing = (times: number, [x, y]: Point, by: number) =>
  over<Point>(
    ...Array.from({ length: 2 * times + 1 }, (_, half): [number, Point] => [
      (half * FRAMES) / (2 * times),
      [x, half % 2 ? y - by : y],
    ]),
  );

export default scene({
  width: 400,
  height: 400,
  fps: 60,
  frames: FRAMES,
  layers: [
    layer(
      'pin',
      { at: bobbing(2, [200, 168], 14) },
      group({}, path('M-8 -14 L-8 -40 L2 -40 C13 -40 13 -24 2 -24 L-8 -24'), stroke('#ec602a', 7)),
      group({}, oval([0, -27], 56), fill('#ffffff')),
      group(
        {},
        path('M0 38 C-14 18 -40 2 -40 -27 C-40 -50 -22 -68 0 -68 C22 -68 40 -50 40 -27 C40 2 14 18 0 38 Z'),
        fill('#ec602a'),
      ),
    ),
    wheel(38),
    wheel(126),
    layer(
      'car',
      { anchor: [80, 72], at: bobbing(3, [200, GROUND], 2), scale: 118 },
      group(
        {},
        path('M40 26 C44 15 50 9 62 9 L71 9 L71 26 Z'),
        path('M79 9 L84 9 C94 9 101 14 109 26 L79 26 Z'),
        fill('#5e21d2'),
      ),
      group({}, path('M148 39 L154 42'), stroke('#ffb65c', 6)),
      group({}, path('M9 38 L9 43'), stroke('#ec602a', 5)),
      group({}, path('M76 35 L84 35'), stroke('#b79dff', 3)),
      group(
        {},
        path(
          'M6 46 C6 36 9 30 18 28 L30 25 C36 10 46 2 62 2 L84 2 C98 2 106 8 118 25 L140 29 C152 31 158 37 158 47 L158 52 C158 55 156 57 153 57 L11 57 C8 57 6 55 6 52 Z',
        ),
        fill('#ffffff'),
      ),
    ),
    layer('road', {}, path(`M28 ${GROUND + 2} L372 ${GROUND + 2}`), stroke('#b79dff', 5)),
    ...[0, 0.2, 0.4, 0.6, 0.8].flatMap(mark),
    ...house(0, 62, 118, '#7f4fe8'),
    ...house(0.2, 52, 164, '#7340e0'),
    ...house(0.4, 66, 92, '#8a5cf0'),
    ...house(0.6, 50, 142, '#7f4fe8'),
    ...house(0.8, 58, 106, '#7340e0'),
  ],
});
