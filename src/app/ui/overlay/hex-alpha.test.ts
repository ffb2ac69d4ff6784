/*
 * Runs `hexAlpha` over numeric text, numbers in and out of range, a word, and two falsy values.
 */
import { hexAlpha } from './hex-alpha';

it('writes an opacity as the last two digits of a colour', () => {
  const opacities = ['0.3', 0.05, 1, 7, 'much', 0, undefined];
  expect(opacities.map((opacity) => hexAlpha(opacity, '80'))).toEqual([
    '4D',
    '0D',
    'FF',
    'FF',
    'FF',
    '80',
    '80',
  ]);
});
