import L from 'leaflet';

const ABOVE_LINES = 100_000;

/** Words that lie on the ground, out of the way of taps. */
export function groundText(text: string, at: L.LatLngExpression, pane: string, className: string): L.Marker {
  const html = L.DomUtil.create('span', className);
  html.textContent = text;
  const icon = L.divIcon({ className: 'ground-text', html, iconSize: [0, 0] });
  return L.marker(at, { icon, pane, interactive: false, keyboard: false, zIndexOffset: ABOVE_LINES });
}
