import L from 'leaflet';
import { PlaceName } from './map-canvas';

const PANE = 'place-names';
const LETTER_PX = 7;
const LINE_PX = 18;

const kindAt = (zoom: number): PlaceName['kind'] => (zoom < 12 ? 'city' : zoom < 16 ? 'district' : 'street');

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
    const kind = kindAt(this.map.getZoom());
    const seen = this.map.getBounds().pad(0.5);
    const taken: L.Bounds[] = [];
    for (const { name, point } of this.names.filter((place) => place.kind === kind)) {
      if (!seen.contains(point)) continue;
      const middle = this.map.latLngToLayerPoint(point);
      const half = L.point(name.length * LETTER_PX, LINE_PX * 2).divideBy(2);
      const place = L.bounds(middle.subtract(half), middle.add(half));
      if (taken.some((other) => other.intersects(place))) continue;
      taken.push(place);
      this.labels.addLayer(this.label(name, point));
    }
  }

  private label(name: string, point: L.LatLngExpression): L.Marker {
    const text = L.DomUtil.create('span', 'text-sm-demibold');
    text.textContent = name;
    const icon = L.divIcon({ className: 'place-name', html: text, iconSize: [0, 0] });
    return L.marker(point, { icon, pane: PANE, interactive: false, keyboard: false });
  }
}
