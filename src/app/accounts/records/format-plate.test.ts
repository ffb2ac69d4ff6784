import { formatPlate } from './format-plate';

it.each([
  ['abc-1d23', 'abc-1d23'],
  ['ABC 1234 567', 'ABC-1234'],
  ['ABC', 'ABC-'],
  ['A.', 'A.'],
  [undefined, ''],
])('writes the plate %j as %j', (plate, text) => {
  expect(formatPlate(plate)).toBe(text);
});
