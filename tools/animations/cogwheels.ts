import type { Layer, Point } from './lottie.ts';
import { ease, fill, group, layer, oval, over, path, scene } from './lottie.ts';

// A cogwheel that turns two others. Each moves on by whole teeth, so that the end meets the start.

const FRAMES = 96;
const PASSING_TEETH = 4;
const TOOTH_HEIGHT = 8;

interface Wheel {
  readonly at: Point;
  readonly teeth: number;
  readonly colour: string;
  /** In degrees, where its first tooth stands at the start. */
  readonly start: number;
  readonly turns: 1 | -1;
}

/** Grows with the number of teeth: that way those of all wheels fit. */
const radiusOf = (teeth: number): number => teeth * 3.2;
const pointAt = (angle: number, distance: number, [x, y]: Point = [0, 0]): Point => [
  x + Math.cos((angle * Math.PI) / 180) * distance,
  y + Math.sin((angle * Math.PI) / 180) * distance,
];

/** A wheel that touches the other one at this angle, a tooth of the one in a gap of the other. */
function beside(other: Wheel, angle: number, { teeth, colour }: Pick<Wheel, 'teeth' | 'colour'>): Wheel {
  const toothBeforeContact = (other.start - angle) / (360 / other.teeth);
  return {
    at: pointAt(angle, radiusOf(teeth) + radiusOf(other.teeth), other.at),
    start: angle + 180 + (360 / teeth) * (0.5 - toothBeforeContact),
    turns: other.turns === 1 ? -1 : 1,
    teeth,
    colour,
  };
}

function outline(teeth: number): string {
  const [foot, top] = [radiusOf(teeth) - TOOTH_HEIGHT / 2, radiusOf(teeth) + TOOTH_HEIGHT / 2];
  const corners = Array.from({ length: teeth }, (_, tooth) =>
    [
      [-0.3, foot],
      [-0.14, top],
      [0.14, top],
      [0.3, foot],
    ].map(([beside = 0, distance = 0]) =>
      pointAt(((tooth + beside) * 360) / teeth, distance)
        .map((part) => part.toFixed(2))
        .join(' '),
    ),
  );
  return `M${corners.flat().join(' L')} Z`;
}

function cogwheel({ at, teeth, colour, start, turns }: Wheel): Layer {
  const end = start + (turns * PASSING_TEETH * 360) / teeth;
  return layer(
    `${teeth} teeth`,
    { at, turn: over([0, start, ease.even], [FRAMES, end]) },
    group({}, oval([0, 0], radiusOf(teeth) * 0.8), fill('#ffffff')),
    group({}, path(outline(teeth)), fill(colour)),
  );
}

const driving: Wheel = { at: [58, 84], teeth: 14, colour: '#5e21d2', start: 0, turns: 1 };

export default scene({
  width: 150,
  height: 150,
  fps: 24,
  frames: FRAMES,
  layers: [
    driving,
    beside(driving, -42, { teeth: 8, colour: '#ec602a' }),
    beside(driving, 34, { teeth: 6, colour: '#956eff' }),
  ].map(cogwheel),
});
