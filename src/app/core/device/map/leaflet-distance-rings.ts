/*
 * Draws four labelled circles at even distances around one centre. The centre is remembered, and
 * each zoom clears the rings and picks a new gap, so that they stay readable on the screen.
 */
import L from 'leaflet';
import { groundText } from './leaflet-ground-text';
import { MapPoint } from './map-point';

const PANE = 'distance-rings';
const GAPS_IN_METERS = [50, 100, 200, 500, 1000, 2000, 5000, 10_000, 20_000, 50_000, 100_000];
const LEAST_GAP_PX = 80;
const RINGS = 4;

const named = (metres: number): string =>
  metres < 1000 ? `${metres} m` : `${(metres / 1000).toLocaleString('pt-BR')} km`;

/** How far things are from a point, as circles around it. */
export class LeafletDistanceRings {
  private readonly rings = L.layerGroup();
  private center?: MapPoint;

  constructor(private readonly map: L.Map) {
    map.createPane(PANE).style.zIndex = '380'; // below the names
    this.rings.addTo(map);
    map.on('zoomend', () => this.draw());
  }

  showAround(center: MapPoint): void {
    this.center = center;
    this.draw();
  }

  private draw(): void {
    this.rings.clearLayers();
    const { center } = this;
    // The smallest gap that is wide enough wins. If 100 m takes 50 px and 200 m takes 100 px, the
    // gap is 200 and the rings lie at 200, 400, 600 and 800 m. Without a centre, or when even the
    // largest gap is too narrow, nothing is drawn.
    const gap = center && GAPS_IN_METERS.find((metres) => this.lengthInPx(center, metres) >= LEAST_GAP_PX);
    if (!gap) return;
    for (let metres = gap; metres <= gap * RINGS; metres += gap) {
      // toBounds takes the full side of a box, so twice the radius puts its north edge on the
      // ring.
      const top = {
        lat: L.latLng(center)
          .toBounds(2 * metres)
          .getNorth(),
        lng: center.lng,
      };
      this.rings
        .addLayer(L.circle(center, { radius: metres, pane: PANE, className: 'ring', interactive: false }))
        .addLayer(groundText(named(metres), top, PANE, 'ring-text text-sm-regular'));
    }
  }

  private lengthInPx(at: MapPoint, metres: number): number {
    const box = L.latLng(at).toBounds(metres);
    return this.map
      .latLngToLayerPoint(box.getNorthWest())
      .distanceTo(this.map.latLngToLayerPoint(box.getNorthEast()));
  }
}
