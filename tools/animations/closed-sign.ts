/*
 * Draws a sign on a cord that swings 18 degrees to either side of its pin in four seconds, 240
 * frames at 60 per second. The letters are strokes from a small table, placed by write, and all
 * parts of the sign share one layer so that they turn together. The pin is a layer of its own, in
 * front, and stays still.
 */
import type { Ease, Point } from './lottie.ts';
import { box, fill, group, layer, oval, over, path, scene, stroke } from './lottie.ts';

// A sign that reads FECHADO swings on its pin.

const LETTERS = {
  F: [path('M11 0 L0 0 L0 18'), path('M0 9 L9 9')],
  E: [path('M11 0 L0 0 L0 18 L11 18'), path('M0 9 L9 9')],
  C: [path('M12 2.5 C10.5 0.8 9 0 7 0 C2.5 0 0 4 0 9 C0 14 2.5 18 7 18 C9 18 10.5 17.2 12 15.5')],
  H: [path('M0 0 L0 18'), path('M11.5 0 L11.5 18'), path('M0 9 L11.5 9')],
  A: [path('M0 18 L6.5 0 L13 18'), path('M2.5 12 L10.5 12')],
  D: [path('M0 0 L5 0 C9.5 0 12 4 12 9 C12 14 9.5 18 5 18 L0 18 Z')],
  O: [oval([7, 9], 14, 18)],
};

/**
 * Letters are 18 high, so from y 82 they reach 100 and sit in the middle of the board, which spans
 * 65 to 117.
 */
const write = (letter: keyof typeof LETTERS, x: number) =>
  group({ at: [x, 82] }, ...LETTERS[letter], stroke('#ffffff', 3.4));

/**
 * Both position and anchor of the sign, which makes it turn about this point while its shapes keep
 * scene coordinates. The cord's path has the same point as its peak, so move them together.
 */
const PIN: Point = [124, 13];
/**
 * Slows to a stop at the turning point, while back starts from rest; their slopes at the upright
 * position match, so the loop from frame 240 to 0 shows no jerk.
 */
const outwards: Ease = [0.61, 1, 0.88, 1];
const across: Ease = [0.37, 0, 0.63, 1];
const back: Ease = [0.12, 0, 0.39, 0];

export default scene({
  width: 248,
  height: 146,
  fps: 60,
  frames: 240,
  layers: [
    layer(
      'pin',
      { at: PIN },
      group({}, oval([0, 0], 5), fill('#ffd9a8')),
      group({}, oval([0, 0], 14), fill('#ff9400')),
    ),
    layer(
      'sign',
      {
        at: PIN,
        anchor: PIN,
        turn: over([0, 0, outwards], [60, 18, across], [180, -18, back], [240, 0]),
      },
      write('F', 62),
      write('E', 79.5),
      write('C', 96.5),
      write('H', 114.5),
      write('A', 131.5),
      write('D', 150.5),
      write('O', 168),
      group({}, oval([66, 73], 4), oval([182, 73], 4), fill('#8f2f0c')),
      group({}, box([51, 69], 146, 44, 9), stroke('#ff9c73', 1.5)),
      group({}, box([47, 65], 154, 52, 12), fill('#ec602a')),
      group({}, path('M66 73 L124 13 L182 73'), stroke('#b79dff', 3)),
    ),
  ],
});
