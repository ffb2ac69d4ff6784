// A small vocabulary for writing Lottie documents by hand. Points are [x, y], sizes are units of the canvas, angles
// degrees, scales and opacities per cent. Wherever a value is asked for, `over(...)` may stand: a value that moves.
// In every list the first lies on top; a paint colours the outlines that stand before it.

/** How a value leaves a key frame (its first pair) and arrives at the next (its second). */
export const ease = {
  even: [0.33, 0.33, 0.67, 0.67],
  both: [0.45, 0, 0.55, 1],
  out: [0.2, 0.6, 0.35, 1],
  in: [0.6, 0, 0.85, 0.5],
  spring: [0.3, 1.5, 0.6, 1],
};

/** `over([frame, value, ease], …)`: the ease describes the way to the next key frame. */
export const over = (...frames) => ({ frames });

export function scene({ width, height, fps, frames, assets = [], layers }) {
  const stack = layers.map((layer, at) => ({ ...layer, ind: at + 1, op: Math.min(layer.op, frames) }));
  const numberOf = (name) => stack.find((layer) => layer.nm === name).ind;
  return {
    v: '5.7.0',
    fr: fps,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    ddd: 0,
    assets: assets.map(({ id, layers }) => ({ id, layers })),
    layers: stack.map((layer) => (layer.parent ? { ...layer, parent: numberOf(layer.parent) } : layer)),
  };
}

/** `from` and `to` are the frames between which it is there at all. */
export const layer = (name, { from = 0, to = Infinity, parent, ...place }, ...shapes) =>
  drop({ ty: 4, nm: name, parent, ks: transform(place), shapes, ip: from, op: to, st: 0 });

/** A drawing with a timeline of its own, to be placed many times. */
export const symbol = (id, { size, frames }, ...shapes) => ({
  id,
  layers: [{ ...layer(id, { to: frames }, ...shapes), ind: 1 }],
  size,
  frames,
});

export const place = ({ id, size, frames }, name, { from, ...where }) => ({
  ty: 0,
  nm: name,
  refId: id,
  w: size,
  h: size,
  ks: transform({ anchor: [size / 2, size / 2], ...where }),
  ip: from,
  op: from + frames,
  st: from,
});

export const group = (where, ...shapes) => ({
  ty: 'gr',
  it: [...shapes, { ty: 'tr', ...transform(where) }],
});

export const oval = ([x, y], width, height = width) => ({
  ty: 'el',
  p: value([x, y]),
  s: value([width, height]),
});

export const box = ([x, y], width, height, radius = 0) => ({
  ty: 'rc',
  p: value([x + width / 2, y + height / 2]),
  s: value([width, height]),
  r: value(radius),
});

export const path = (data) => ({ ty: 'sh', ks: value(outline(data)) });

export const fill = (colour, opacity = 100) => ({
  ty: 'fl',
  c: value(rgb(colour)),
  o: value(opacity),
  r: 1,
});

export const stroke = (colour, width, opacity = 100) => ({
  ty: 'st',
  c: value(rgb(colour)),
  o: value(opacity),
  w: value(width),
  lc: 2,
  lj: 2,
});

/** Draws only a stretch of the outlines before it, in per cent of their length. */
export const trim = (start, end) => ({ ty: 'tm', s: value(start), e: value(end), o: value(0), m: 1 });

function transform({ at = [0, 0], anchor = [0, 0], scale = 100, turn = 0, opacity = 100 }) {
  return { p: value(at), a: value(anchor), s: value(scale, pair), r: value(turn), o: value(opacity) };
}

const pair = (scale) => (Array.isArray(scale) ? scale : [scale, scale]);

function value(given, shaped = (plain) => plain) {
  if (!given?.frames) return { a: 0, k: shaped(given) };
  const keys = given.frames.map(([frame, to, way = ease.both]) => {
    const [leaveX, leaveY, arriveX, arriveY] = way;
    return { t: frame, s: [shaped(to)].flat(), o: { x: leaveX, y: leaveY }, i: { x: arriveX, y: arriveY } };
  });
  return { a: 1, k: keys };
}

function rgb(colour) {
  const part = (at) => Math.round((parseInt(colour.slice(at, at + 2), 16) / 255) * 1000) / 1000;
  return [part(1), part(3), part(5), 1];
}

/** An SVG outline of the commands M, L, C and Z with absolute points, as corners with their two handles. */
function outline(data) {
  const corners = [];
  const corner = (x, y, handle = [0, 0]) => corners.push({ v: [x, y], i: handle, o: [0, 0] });
  for (const [, command, rest] of data.matchAll(/([MLC])([^MLCZ]*)/g)) {
    const numbers = rest.match(/-?[\d.]+/g).map(Number);
    if (command !== 'C') corner(...numbers);
    else
      for (let at = 0; at < numbers.length; at += 6) {
        const [leaveX, leaveY, arriveX, arriveY, x, y] = numbers.slice(at, at + 6);
        const { v, o } = corners.at(-1);
        [o[0], o[1]] = [leaveX - v[0], leaveY - v[1]];
        corner(x, y, [arriveX - x, arriveY - y]);
      }
  }
  const isClosed = data.trim().endsWith('Z');
  const [first, last] = [corners[0], corners.at(-1)];
  if (isClosed && String(first.v) === String(last.v)) first.i = corners.pop().i;
  return { c: isClosed, v: corners.map((c) => c.v), i: corners.map((c) => c.i), o: corners.map((c) => c.o) };
}

const drop = (record) => Object.fromEntries(Object.entries(record).filter(([, held]) => held !== undefined));
