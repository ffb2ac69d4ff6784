/*
 * Builds a scene of 80 frames at 15 per second, a little over five seconds, and exports it. The
 * BALLOONS table drives body, string and burst through the same name, from and pop, which keeps
 * them in step, while dot, star and burst are drawn once and placed repeatedly. Motion is given as
 * keys of frame, value and an optional ease. Earlier entries lie on top of later ones, both among
 * layers and inside a layer.
 */
import { ease, group, layer, oval, over, path, place, fill, scene, stroke, symbol, trim } from './lottie.mjs';

// Three balloons rise and pop into streaks and sparkles.

const BALLOONS = [
  {
    name: 'purple',
    colour: '#5e21d2',
    shine: '#956eff',
    shade: '#4a17ad',
    x: 400,
    top: 262,
    from: 0,
    pop: 46,
  },
  { name: 'red', colour: '#ec602a', shine: '#ff9c73', shade: '#cf4713', x: 606, top: 330, from: 4, pop: 50 },
  {
    name: 'orange',
    colour: '#ff9400',
    shine: '#ffc46b',
    shade: '#e57f00',
    x: 190,
    top: 356,
    from: 10,
    pop: 56,
  },
];

/**
 * Ten streaks, 36 degrees apart, fill the circle, long and short in turn. The far end of each runs
 * out by frame 9 and the near end catches up by frame 17, so nothing is left when the 18 frames
 * are over.
 */
const burst = symbol(
  'burst',
  { size: 800, frames: 18 },
  ...Array.from({ length: 10 }, (_, at) =>
    group(
      { at: [400, 400], turn: at * 36 },
      path(at % 2 ? 'M0 -120 L0 -280' : 'M0 -150 L0 -335'),
      trim(over([3, 0, ease.both], [17, 100]), over([0, 0, ease.out], [9, 100])),
      stroke('#ffb65c', 24),
    ),
  ),
);

/**
 * Shared by star and dot: grown by frame 6, held until 9, gone at 15, which is also the length of
 * both symbols. Change them together.
 */
const popsInAndOut = { scale: over([0, 0, ease.out], [6, 100], [9, 100, ease.in], [15, 0]) };
const star = symbol(
  'star',
  { size: 120, frames: 15 },
  group(
    { at: [60, 60], ...popsInAndOut },
    path('M0 -52 C6 -16 16 -6 52 0 C16 6 6 16 0 52 C-6 16 -16 6 -52 0 C-16 -6 -6 -16 0 -52 Z'),
    fill('#b79dff'),
  ),
);
const dot = symbol(
  'dot',
  { size: 60, frames: 15 },
  group({ at: [30, 30], ...popsInAndOut }, oval([0, 0], 44), fill('#ef8bf5')),
);

/**
 * Starts at y 960, where even the top of the skin, 122 higher, is below the 800 high scene. The
 * sway has a key at from + 32, so pop must come later than that; here it is 46 frames after from.
 * In the last four frames the balloon swells to 116 percent before it vanishes. The skin is the
 * last group, as it would hide shine and shade otherwise.
 */
const body = ({ name, colour, shine, shade, x, top, from, pop }) =>
  layer(
    `balloon ${name}`,
    {
      from,
      to: pop,
      at: over([from, [x - 26, 960], [0.25, 0.3, 0.5, 1]], [pop, [x, top]]),
      turn: over([from, 7], [from + 16, -6], [from + 32, 5], [pop, 0]),
      scale: over([pop - 4, 100, ease.in], [pop, 116]),
    },
    group({ at: [-38, -52], turn: 28 }, oval([0, 0], 30, 56), fill(shine)),
    group({}, path('M38 98 C78 62 96 12 88 -40 C112 30 76 96 22 116 Z'), fill(shade, 70)),
    group({}, path('M0 112 L-16 138 L16 138 Z'), fill(shade), stroke(shade, 6)),
    group(
      {},
      path(
        'M0 -122 C62 -122 100 -76 100 -18 C100 46 48 118 0 118 C-48 118 -100 46 -100 -18 C-100 -76 -62 -122 0 -122 Z',
      ),
      fill(colour),
    ),
  );

/**
 * The parent is found by name, so this text must match the layer name given in body. The path is
 * in the balloon's coordinates and begins just under its knot; it shortens towards the balloon
 * until the pop.
 */
const string = ({ name, from, pop }) =>
  layer(
    `string ${name}`,
    { from, to: pop, parent: `balloon ${name}` },
    path('M0 140 C26 180 -26 220 0 262 C22 298 -16 326 0 360'),
    trim(0, over([from, 100, ease.in], [pop, 0])),
    stroke('#b79dff', 6),
  );

/**
 * A stroke that shoots out along its line and is used up from behind, in 13 frames: started at 48,
 * it is full at 56 and gone at 61.
 */
const flick = (name, from, line) =>
  layer(
    name,
    { from, to: from + 13 },
    path(line),
    trim(over([from + 4, 0, ease.out], [from + 13, 100]), over([from, 0, ease.out], [from + 8, 100])),
    stroke('#ff7a1f', 12),
  );

/**
 * Each burst begins one frame before its balloon goes, so that no empty frame shows between them.
 * The last one starts at 55 and lasts 18 frames, which ends inside the 80.
 */
export default scene({
  width: 800,
  height: 800,
  fps: 15,
  frames: 80,
  assets: [dot, star, burst],
  layers: [
    ...BALLOONS.map(({ name, x, top, pop }) =>
      place(burst, `burst ${name}`, {
        from: pop - 1,
        at: [x, top],
        scale: over([pop - 1, 0, ease.out], [pop + 7, 60], [pop + 14, 50]),
      }),
    ),
    ...[
      [31, 108, 128, 95],
      [36, 690, 118, 110],
      [41, 262, 66, 75],
      [47, 566, 60, 80],
      [52, 742, 296, 75],
      [55, 60, 330, 85],
    ].map(([from, x, y, scale], at) => place(star, `star ${at + 1}`, { from, at: [x, y], scale })),
    ...[
      [34, 560, 176, 80],
      [44, 74, 232, 100],
      [54, 330, 420, 90],
    ].map(([from, x, y, scale], at) => place(dot, `dot ${at + 1}`, { from, at: [x, y], scale })),
    flick('stroke 1', 48, 'M242 172 L204 132'),
    flick('stroke 2', 52, 'M584 108 L616 70'),
    flick('stroke 3', 56, 'M748 420 L790 444'),
    flick('stroke 4', 60, 'M52 456 L10 480'),
    ...BALLOONS.map(body),
    ...BALLOONS.map(string),
  ],
});
