/*
 * Chooses the parks that may appear on the map, turns them into pins and finds the park behind a
 * point. `isOnMap` guards both directions, so `parkAt` can't return a park for which `parkPins`
 * drew nothing.
 */
import { MapPoint } from '../../core/device/map/map-point';
import { MapMarkerOptions, buildParkPin } from './map-markers';
import { Park, isValetPark } from './park';
import { ParkMapInfo } from './park-map-info';

const isOnMap = ({ active, showInTheMap, position }: ParkMapInfo): boolean =>
  active &&
  showInTheMap === true &&
  Number.isFinite(position?.latitude) &&
  Number.isFinite(position?.longitude);

/** One pin for each park. While some are highlighted, the others are drawn pale. */
export function parkPins(
  parks: readonly ParkMapInfo[],
  highlightedParks: readonly Pick<Park, 'id'>[],
): { readonly highlighted: readonly MapMarkerOptions[]; readonly others: readonly MapMarkerOptions[] } {
  // Its size decides how the others look: at zero they are all built as selected. A highlighted
  // park that isn't on the map still counts, so the others turn pale even then.
  const highlightedIds = new Set(highlightedParks.map(({ id }) => id));
  const pinsOf = (those: readonly ParkMapInfo[], isSelected: boolean): readonly MapMarkerOptions[] =>
    those.map((park) => buildParkPin({ position: park.position, isSelected, isValet: isValetPark(park) }));

  const onMap = parks.filter(isOnMap);
  return {
    highlighted: pinsOf(
      onMap.filter(({ id }) => highlightedIds.has(id)),
      true,
    ),
    others: pinsOf(
      onMap.filter(({ id }) => !highlightedIds.has(id)),
      highlightedIds.size === 0,
    ),
  };
}

/**
 * Coordinates are compared exactly, so the point must carry the pin's own numbers, not rounded
 * ones. Of several parks at one point the first in the list wins.
 */
export const parkAt = (parks: readonly ParkMapInfo[], { lat, lng }: MapPoint): ParkMapInfo | undefined =>
  parks.find((park) => isOnMap(park) && park.position.latitude === lat && park.position.longitude === lng);
