/*
 * Picks which place names to draw for the current zoom and view, and leaves out those that would
 * collide. The list given to show() is kept, and the whole choice is made anew after each move.
 */
import L from 'leaflet';
import { groundText } from './leaflet-ground-text';
import { PlaceName } from './map-canvas';

type Kind = PlaceName['kind'];

const PANE = 'place-names';
const LETTER_PX = 7;
const LINE_PX = 18;
/** A long street is named again. */
const NAMED_AGAIN_AFTER_PX = 300;

const STYLES: Readonly<Record<Kind, string>> = {
  city: 'text-md-demibold',
  district: 'text-sm-demibold',
  street: 'text-sm-regular',
};

/**
 * Cities show up to zoom 12, districts alone from 12, and streets join them from 15.
 */
const kindsAt = (zoom: number): readonly Kind[] =>
  zoom < 12 ? ['city'] : zoom < 15 ? ['district'] : ['district', 'street'];

/** Names on the ground, as many as fit side by side; the first ones have the first choice. */
export class LeafletPlaceNames {
  private readonly labels = L.layerGroup();
  private names: readonly PlaceName[] = [];

  constructor(private readonly map: L.Map) {
    map.createPane(PANE).style.zIndex = '390'; // below routes and pins
    this.labels.addTo(map);
    map.on('moveend', () => this.draw());
  }

  show(names: readonly PlaceName[]): void {
    this.names = names;
    this.draw();
  }

  private draw(): void {
    this.labels.clearLayers();
    const kinds = kindsAt(this.map.getZoom());
    // Half a view more on each side, so that names are already there when the map is dragged;
    // drawing waits until the move ends.
    const seen = this.map.getBounds().pad(0.5);
    const taken: { readonly name: string; readonly middle: L.Point; readonly place: L.Bounds }[] = [];
    for (const { name, kind, point } of this.names) {
      if (!kinds.includes(kind) || !seen.contains(point)) continue;
      const middle = this.map.latLngToLayerPoint(point);
      // The size is estimated from the letters, not measured: 'Centro' has six, so it takes 42 by
      // 36 px, and half of that is 21 by 18.
      const half = L.point(name.length * LETTER_PX, LINE_PX * 2).divideBy(2);
      const place = L.bounds(middle.subtract(half), middle.add(half));
      // A name is refused if its box meets one already taken, or if the same name stands less than
      // 300 px away.
      const isTooMuch = taken.some(
        (other) =>
          other.place.intersects(place) ||
          (other.name === name && other.middle.distanceTo(middle) < NAMED_AGAIN_AFTER_PX),
      );
      if (isTooMuch) continue;
      taken.push({ name, middle, place });
      this.labels.addLayer(groundText(name, point, PANE, `place-name ${STYLES[kind]}`));
    }
  }
}
