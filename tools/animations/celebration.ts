/*
 * Describes a short celebration as typed layers: balloons rise, swell and vanish, and streaks,
 * stars and dots take their place. Each Balloon entry feeds three layers, its body, its string and
 * its burst, and from and pop are the frames that tie them together. Symbols have their own clock
 * from frame 0 and are played at chosen moments of the scene. What comes first in a list is drawn
 * on top.
 */
import type { Layer, Point, Symbol } from './lottie.ts';
import { ease, fill, group, layer, oval, over, path, play, scene, stroke, symbol, trim } from './lottie.ts';

// Three balloons rise and pop into streaks and sparkles.

interface Balloon {
  readonly name: string;
  readonly colours: { readonly skin: string; readonly shine: string; readonly shade: string };
  /** Where it pops. */
  readonly spot: Point;
  /**
   * The frame in which it starts to rise. It must be more than 32 frames before pop, because body
   * sets a key for the sway at from + 32.
   */
  readonly from: number;
  readonly pop: number;
}

const BALLOONS: Balloon[] = [
  {
    name: 'purple',
    colours: { skin: '#5e21d2', shine: '#956eff', shade: '#4a17ad' },
    spot: [400, 262],
    from: 0,
    pop: 46,
  },
  {
    name: 'red',
    colours: { skin: '#ec602a', shine: '#ff9c73', shade: '#cf4713' },
    spot: [606, 330],
    from: 4,
    pop: 50,
  },
  {
    name: 'orange',
    colours: { skin: '#ff9400', shine: '#ffc46b', shade: '#e57f00' },
    spot: [190, 356],
    from: 10,
    pop: 56,
  },
];

/**
 * Each streak is drawn pointing up and then turned by 36 degrees more than the one before: the
 * fourth, at index 3, stands at 108. Odd ones are shorter and begin nearer to the middle. Trimming
 * moves the far end first and the near end after it, so the streak seems to fly outwards.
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
 * The last key equals the length of star and dot, 15 frames, so a sparkle has shrunk to nothing
 * when its symbol ends.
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
 * The balloon drifts 26 to the right while it rises: the purple one goes from [374, 960] to [400,
 * 262]. It tilts 7, then -6, then 5 degrees and stands upright at the pop, where the burst opens
 * on the same spot. The shapes run from the shine in front to the skin at the back.
 */
const body = ({ name, colours: { skin, shine, shade }, spot, from, pop }: Balloon): Layer =>
  layer(
    `balloon ${name}`,
    {
      from,
      to: pop,
      at: over([from, [spot[0] - 26, 960], [0.25, 0.3, 0.5, 1]], [pop, spot]),
      turn: over([from, 7], [from + 16, -6], [from + 32, 5], [pop, 0]),
      scale: over([pop - 4, 100, ease.in], [pop, 116]),
    },
    group({ at: [-38, -52], turn: 28 }, oval([0, 0], 30, 56), fill(shine)),
    group({}, path('M0 118 C48 118 100 46 100 -18 C92 36 60 88 0 118 Z'), fill(shade, 70)),
    group({}, path('M0 112 L-16 138 L16 138 Z'), fill(shade), stroke(shade, 6)),
    group(
      {},
      path(
        'M0 -122 C62 -122 100 -76 100 -18 C100 46 48 118 0 118 C-48 118 -100 46 -100 -18 C-100 -76 -62 -122 0 -122 Z',
      ),
      fill(skin),
    ),
  );

/**
 * As a child of the balloon's layer, the string follows its rise, sway and swelling without keys
 * of its own. Renaming the layer in body breaks this link unless the parent changes too.
 */
const string = ({ name, from, pop }: Balloon): Layer =>
  layer(
    `string ${name}`,
    { from, to: pop, parent: `balloon ${name}` },
    path('M0 140 C26 180 -26 220 0 262 C22 298 -16 326 0 360'),
    trim(0, over([from, 100, ease.in], [pop, 0])),
    stroke('#b79dff', 6),
  );

/**
 * The line's direction matters, since it is drawn from its first point to its second: the four
 * used below all run outwards. The far end has a lead of four frames, which sets how long the
 * visible piece gets.
 */
const flick = (name: string, from: number, line: string): Layer =>
  layer(
    name,
    { from, to: from + 13 },
    path(line),
    trim(over([from + 4, 0, ease.out], [from + 13, 100]), over([from, 0, ease.out], [from + 8, 100])),
    stroke('#ff7a1f', 12),
  );

/**
 * The start frame is part of the layer name, for instance 'star at 31', so two sparkles of one
 * kind need different start frames to keep their names apart.
 */
const sparkles = (kind: Symbol, ...each: [from: number, at: Point, scale: number][]): Layer[] =>
  each.map(([from, at, scale]) => play(kind, `${kind.id} at ${from}`, { from, at, scale }));

/**
 * Everything ends before frame 80: the last stroke runs from 60 to 73 and the last burst from 55
 * to 73, which leaves the scene empty at the end.
 */
export default scene({
  width: 800,
  height: 800,
  fps: 15,
  frames: 80,
  symbols: [dot, star, burst],
  layers: [
    ...BALLOONS.map(({ name, spot, pop }) =>
      play(burst, `burst ${name}`, {
        from: pop - 1,
        at: spot,
        scale: over([pop - 1, 0, ease.out], [pop + 7, 60], [pop + 14, 50]),
      }),
    ),
    ...sparkles(star, [31, [108, 128], 95], [36, [690, 118], 110], [41, [262, 66], 75]),
    ...sparkles(star, [47, [566, 60], 80], [52, [742, 296], 75], [55, [60, 330], 85]),
    ...sparkles(dot, [34, [560, 176], 80], [44, [74, 232], 100], [54, [330, 420], 90]),
    flick('stroke 1', 48, 'M242 172 L204 132'),
    flick('stroke 2', 52, 'M584 108 L616 70'),
    flick('stroke 3', 56, 'M748 420 L790 444'),
    flick('stroke 4', 60, 'M52 456 L10 480'),
    ...BALLOONS.map(body),
    ...BALLOONS.map(string),
  ],
});
