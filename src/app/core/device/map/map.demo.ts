/*
 * Fills a full-screen map with generated car parks in four cities and draws a pin, two tags and a
 * line among them. The parks and place names are built once, when the module loads; after the
 * first render the component opens a map on its own element and hands them over. The map is kept
 * in a signal, which is how the destroy callback finds it. The park pins go through clustering,
 * while the destination and the two tags are added as markers that stay single.
 */
import { Component, DestroyRef, ElementRef, afterNextRender, inject, signal, viewChild } from '@angular/core';
import {
  buildBestPriceTag,
  buildClosestParkTag,
  buildDestinationPin,
  buildParkPin,
} from '../../../parks/records/map-markers';
import { Position } from '../../../parks/records/position';
import { PlaceName } from './map-canvas';
import { MapView } from './map-view';
import { MapViews } from './map-views';

export const title = 'Mapa com 1.500 estacionamentos';
export const frame = 'screen';

const CITIES = [
  { name: 'São Paulo', lat: -23.5613, lng: -46.6561, parks: 900, spread: 0.09 },
  { name: 'Rio de Janeiro', lat: -22.9502, lng: -43.1885, parks: 300, spread: 0.07 },
  { name: 'Belo Horizonte', lat: -19.9195, lng: -43.9384, parks: 200, spread: 0.05 },
  { name: 'Brasília', lat: -15.8227, lng: -47.9125, parks: 100, spread: 0.06 },
];

/** The same numbers each time, most of them near the middle. */
function scatter(seed: number): number {
  // The fraction of a large sine looks random but depends on the seed alone. Three of them add up
  // to 0 to 3, so the result lies between -1.5 and 1.5; with a spread of 0.09 a park is at most
  // 0.135 degrees from its centre on either axis.
  const part = (step: number): number => Math.abs(Math.sin(seed * 12.9898 + step) * 43758.5453) % 1;
  return part(1) + part(2) + part(3) - 1.5;
}

/**
 * Seeds of two cities never meet while a city has fewer than 5000 parks, and the added 0.5 keeps
 * longitude from repeating the latitude's number.
 */
const parks = CITIES.flatMap(({ lat, lng, parks: count, spread }, city) =>
  Array.from(
    { length: count },
    (_, index) =>
      new Position({
        latitude: lat + scatter(city * 5000 + index) * spread,
        longitude: lng + scatter(city * 5000 + index + 0.5) * spread,
      }),
  ),
);
const names: readonly PlaceName[] = [
  ...CITIES.map(({ name, lat, lng }) => ({ name, kind: 'city' as const, point: { lat, lng } })),
  { name: 'Bela Vista', kind: 'district', point: { lat: -23.558, lng: -46.647 } },
  { name: 'Consolação', kind: 'district', point: { lat: -23.5525, lng: -46.6575 } },
  { name: 'Cerqueira César', kind: 'district', point: { lat: -23.5625, lng: -46.668 } },
];

@Component({
  selector: 'app-map-demo',
  template: `<div #map></div>
    <output>{{ parks }} estacionamentos</output>`,
  styles: `
    :host,
    div {
      position: absolute;
      inset: 0;
    }

    output {
      position: absolute;
      top: var(--spacing-md);
      left: var(--spacing-md);
      padding: var(--spacing-xs) var(--spacing-md);
      background: var(--surface-primary);
      border-radius: var(--radius-sm);
    }
  `,
})
export default class MapDemo {
  protected readonly parks = parks.length;
  private readonly maps = inject(MapViews);
  private readonly element = viewChild.required<ElementRef<HTMLElement>>('map');
  private readonly map = signal<MapView | undefined>(undefined);

  constructor() {
    // The map needs the rendered element, and its size in pixels, from which the zoom for
    // clustering is worked out.
    afterNextRender(() => void this.open());
    inject(DestroyRef).onDestroy(() => void this.map()?.destroy());
  }

  private async open(): Promise<void> {
    const [{ lat = 0, lng = 0 } = {}] = CITIES;
    const map = await this.maps.open({
      id: 'demo',
      element: this.element().nativeElement,
      center: { lat, lng },
      zoom: 14,
    });
    // Set before the markers are drawn, so that leaving the page meanwhile still destroys the map.
    this.map.set(map);
    map.showPlaceNames(names);
    // A mix of looks: indexes 0, 7 and 14 are not selected, and 0, 5 and 10 are valet.
    const pins = parks.map((position, index) =>
      buildParkPin({ position, isSelected: index % 7 > 0, isValet: index % 5 === 0 }),
    );
    await map.clusterMarkers(pins, { label: 'Estacionamento', minClusterSize: 10 });

    const at = (latitude: number, longitude: number): Position => new Position({ latitude, longitude });
    const destination = at(lat, lng);
    // The line below ends at this same offset; the 420 on the tag is a fixed number, not measured
    // from it.
    const closest = at(lat + 0.003, lng + 0.002);
    await map.addMarkers([buildDestinationPin(destination)], 'Destino');
    await map.addMarkers([buildClosestParkTag(closest, 420)], 'Mais próximo');
    await map.addMarkers([buildBestPriceTag(at(lat - 0.005, lng - 0.004))], 'Melhor preço');
    await map.addPolyline({
      path: [
        { lat, lng },
        { lat: lat + 0.001, lng: lng + 0.002 },
        { lat: lat + 0.003, lng: lng + 0.002 },
      ],
      strokeWeight: 4,
      strokeColor: '#000000',
    });
    await map.showUserLocation();
  }
}
