/*
 * Checks which picture a marker gets, by distance for tags and by state for pins.
 */
import { buildClosestParkTag, buildParkPin } from './map-markers';
import { Position } from './position';

const here = new Position({ latitude: -23.56, longitude: -46.65 });

describe('the markers of the map', () => {
  // The pairs sit on the rounding edges: 149 gives 100, 150 gives 200. 0 and 5000 test the clamp.
  it.each([
    [0, 100],
    [149, 100],
    [150, 200],
    [549, 500],
    [550, 600],
    [5000, 600],
  ])('say of a park %i m away that it is about %i m', (metres, step) => {
    expect(buildClosestParkTag(here, metres).iconUrl).toContain(`closest-${step}.png`);
  });

  // Valet changes the picture of a selected pin only.
  it.each([
    [true, true, 'vantro-pin-vallet'],
    [true, false, 'vantro-pin'],
    [false, true, 'pin-unselected'],
  ])('of a park (selected %s, valet %s) show %s', (isSelected, isValet, picture) => {
    expect(buildParkPin({ position: here, isSelected, isValet }).iconUrl).toContain(`/${picture}.png`);
  });
});
