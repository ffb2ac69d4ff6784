// A small vocabulary for writing Lottie documents by hand. Points are [x, y], sizes are units of the canvas, angles
// degrees, scales and opacities per cent. A value can move: `over(...)` stands wherever one is asked for.
// In every list the first lies on top; a paint colours the outlines that stand before it.

export type Point = readonly [number, number];
type Node = Record<string, unknown>;
export type Ease = readonly [number, number, number, number];
type KeyFrame<T> = readonly [frame: number, value: T, way?: Ease];
type Moving<T> = T | { readonly frames: readonly KeyFrame<T>[] };

interface Place {
  readonly at?: Moving<Point>;
  /** The point of the drawing that lies at `at` and that it turns and grows about. */
  readonly anchor?: Point;
  readonly scale?: Moving<number | Point>;
  readonly turn?: Moving<number>;
  readonly opacity?: Moving<number>;
}

export interface Layer extends Node {
  readonly nm: string;
  readonly op: number;
  readonly parent?: string;
}

export interface Symbol {
  readonly id: string;
  readonly size: number;
  readonly frames: number;
  readonly layers: Layer[];
}

interface Scene {
  readonly width: number;
  readonly height: number;
  readonly fps: number;
  readonly frames: number;
  readonly symbols?: Symbol[];
  readonly layers: Layer[];
}

/** How a value leaves a key frame and arrives at the next, as in CSS `cubic-bezier`. */
export const ease = {
  even: [0.33, 0.33, 0.67, 0.67],
  both: [0.45, 0, 0.55, 1],
  out: [0.2, 0.6, 0.35, 1],
  in: [0.6, 0, 0.85, 0.5],
} satisfies Record<string, Ease>;

/** `over([frame, value, ease], …)`: the ease is that of the way to the next key frame. */
export const over = <T>(...frames: KeyFrame<T>[]): Moving<T> => ({ frames });

export function scene({ width, height, fps, frames, symbols = [], layers }: Scene): Node {
  return {
    v: '5.7.0',
    fr: fps,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    ddd: 0,
    assets: symbols.map(({ id, ...symbol }) => ({ id, layers: numbered(symbol.layers, symbol.frames) })),
    layers: numbered(layers, frames),
  };
}

/** `from` and `to` are the frames between which the layer is there at all; a `parent` takes it along. */
export function layer(
  name: string,
  { from = 0, to = Infinity, parent, ...place }: Place & { from?: number; to?: number; parent?: string },
  ...shapes: Node[]
): Layer {
  return { ty: 4, nm: name, parent, ks: transform(place), shapes, ip: from, op: to, st: 0 };
}

/** A square drawing with a timeline of its own, to be placed many times. */
export function symbol(
  id: string,
  { size, frames }: { size: number; frames: number },
  ...shapes: Node[]
): Symbol {
  return { id, size, frames, layers: [layer(id, {}, ...shapes)] };
}

/** Starts the symbol at the frame `from`, its middle at `at`. */
export function play(
  { id, size, frames }: Symbol,
  name: string,
  { from, ...place }: Place & { from: number },
): Layer {
  const ks = transform({ anchor: [size / 2, size / 2], ...place });
  return { ty: 0, nm: name, refId: id, w: size, h: size, ks, ip: from, op: from + frames, st: from };
}

export const group = (place: Place, ...shapes: Node[]): Node => ({
  ty: 'gr',
  it: [...shapes, { ty: 'tr', ...transform(place) }],
});

export const oval = (middle: Point, width: number, height = width): Node => ({
  ty: 'el',
  p: value(middle),
  s: value([width, height]),
});

export const box = ([x, y]: Point, width: number, height: number, radius = 0): Node => ({
  ty: 'rc',
  p: value([x + width / 2, y + height / 2]),
  s: value([width, height]),
  r: value(radius),
});

/** An SVG outline of the commands M, L, C and Z with absolute points. */
export const path = (data: string): Node => ({ ty: 'sh', ks: { a: 0, k: outline(data) } });

export const fill = (colour: string, opacity: Moving<number> = 100): Node => ({
  ty: 'fl',
  c: value(rgb(colour)),
  o: value(opacity),
  r: 1,
});

export const stroke = (colour: string, width: Moving<number>, opacity: Moving<number> = 100): Node => ({
  ty: 'st',
  c: value(rgb(colour)),
  o: value(opacity),
  w: value(width),
  lc: 2,
  lj: 2,
});

/** Draws only a stretch of the outlines before it, in per cent of their length. */
export const trim = (start: Moving<number>, end: Moving<number>): Node => ({
  ty: 'tm',
  s: value(start),
  e: value(end),
  o: value(0),
  m: 1,
});

function numbered(layers: Layer[], frames: number): Node[] {
  const numberOf = (name: string): number => layers.findIndex(({ nm }) => nm === name) + 1;
  return layers.map((layer, at) => ({
    ...layer,
    ind: at + 1,
    parent: layer.parent && numberOf(layer.parent),
    op: Math.min(layer.op, frames),
  }));
}

function transform({ at = [0, 0], anchor = [0, 0], scale = 100, turn = 0, opacity = 100 }: Place): Node {
  const bothWays = (size: number | Point): Point => (typeof size === 'number' ? [size, size] : size);
  return { p: value(at), a: value(anchor), s: value(scale, bothWays), r: value(turn), o: value(opacity) };
}

function value<T>(given: Moving<T>, written: (plain: T) => unknown = (plain) => plain): Node {
  if (typeof given !== 'object' || given === null || !('frames' in given))
    return { a: 0, k: written(given as T) };
  const keys = given.frames.map(([frame, plain, [leaveX, leaveY, arriveX, arriveY] = ease.both]) => ({
    t: frame,
    s: [written(plain)].flat(),
    o: { x: leaveX, y: leaveY },
    i: { x: arriveX, y: arriveY },
  }));
  return { a: 1, k: keys };
}

function rgb(colour: string): number[] {
  const part = (at: number): number =>
    Math.round((parseInt(colour.slice(at, at + 2), 16) / 255) * 1000) / 1000;
  return [part(1), part(3), part(5), 1];
}

/** Corners, each with the handles by which the line comes in and goes out, as seen from the corner. */
function outline(data: string): Node {
  const [v, i, o]: [Point[], Point[], Point[]] = [[], [], []];
  const corner = (at: Point, comesIn: Point = [0, 0]): void =>
    void (v.push(at), i.push(comesIn), o.push([0, 0]));

  for (const [, command, rest = ''] of data.matchAll(/([MLC])([^MLCZ]*)/g)) {
    const points = [...rest.matchAll(/(-?[\d.]+)[ ,]+(-?[\d.]+)/g)].map(([, x, y]): Point => [
      Number(x),
      Number(y),
    ]);
    if (command !== 'C') points.forEach((point) => corner(point));
    else
      for (let at = 0; at < points.length; at += 3) {
        const [leave, arrive, to] = points.slice(at, at + 3) as [Point, Point, Point];
        o[o.length - 1] = from(v.at(-1)!, leave);
        corner(to, from(to, arrive));
      }
  }

  const c = data.trim().endsWith('Z');
  if (c && String(v[0]) === String(v.at(-1))) {
    i[0] = i.pop()!;
    v.pop();
    o.pop();
  }
  return { c, v, i, o };
}

const from = ([x, y]: Point, [toX, toY]: Point): Point => [toX - x, toY - y];
