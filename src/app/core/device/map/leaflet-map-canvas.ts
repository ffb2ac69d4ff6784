/*
 * Implements the map with Leaflet inside an Angular component made by hand. Markers and lines go
 * through add(), which gives them string ids, and remove() finds them by those ids; names and
 * distance rings are left to two helpers that redraw themselves as the map moves or zooms. The
 * constructor builds everything at once, and destroy() must be called to end the timer, the
 * observer, the map and the component.
 */
import { ComponentRef, EnvironmentInjector, createComponent } from '@angular/core';
import L from 'leaflet';
import { GeolocationRepository } from '../../../parks/repositories/geolocation.repository';
import { environment } from '../../environment/environment';
import { prefersStillness } from '../prefers-stillness';
import { LeafletDistanceRings } from './leaflet-distance-rings';
import { LeafletGroundComponent } from './leaflet-ground.component';
import { LeafletPlaceNames } from './leaflet-place-names';
import { LabelledMarker, MapCamera, MapCanvas, MapOptions, MapPolyline, PlaceName } from './map-canvas';
import { MapBounds, MapPoint } from './map-point';
import { MAP_REGION } from './map-region';

const LOCATION_REFRESH_IN_MS = 30_000;
/** Leaflet adds a marker's place on the screen, so that lower ones cover higher ones. */
const PX_PER_LAYER = 100_000;

const region = L.latLngBounds(MAP_REGION.southwest, MAP_REGION.northeast);
/**
 * Copies Leaflet's own objects into plain points, so callers don't depend on its classes.
 */
const pointOf = ({ lat, lng }: L.LatLng): MapPoint => ({ lat, lng });

/** A plain ground of dots; only the ground's own styles draw it. */
const PlainGround = L.GridLayer.extend({
  createTile(): HTMLElement {
    return L.DomUtil.create('div', 'ground-tile');
  },
}) as new (options: L.GridLayerOptions) => L.GridLayer;

/** A map for browsers. Without tiles, or a network to fetch them, names and distances tell where things are. */
export class LeafletMapCanvas implements MapCanvas {
  private readonly ground: ComponentRef<LeafletGroundComponent>;
  private readonly map: L.Map;
  /**
   * Holds what add() put on the map, markers and lines alike, under ids from one counter. The
   * user's dot, the names and the rings aren't in it.
   */
  private readonly layers = new Map<string, L.Layer>();
  private readonly names: LeafletPlaceNames;
  private readonly rings: LeafletDistanceRings;
  private readonly sizes: ResizeObserver;
  private lastId = 0;
  private reportTap?: (id: string) => void;
  private locating?: ReturnType<typeof setInterval>;

  constructor(
    { element, center, zoom }: MapOptions,
    private readonly injector: EnvironmentInjector,
  ) {
    // Made outside any template, so destroy() has to end it.
    this.ground = createComponent(LeafletGroundComponent, { environmentInjector: injector });
    const host: HTMLElement = this.ground.location.nativeElement;
    // The host enters the page before the map is made, because Leaflet measures its container.
    element.replaceChildren(host);

    const hasTiles = environment.mapTilesURL !== '';
    const hasMotion = !prefersStillness();
    this.map = L.map(host, {
      center,
      zoom,
      minZoom: 4,
      maxZoom: 18,
      maxBounds: region,
      maxBoundsViscosity: 1,
      zoomControl: false,
      attributionControl: hasTiles,
      zoomAnimation: hasMotion,
      markerZoomAnimation: hasMotion,
      fadeAnimation: hasMotion,
      inertia: hasMotion,
    });
    new PlainGround({ updateWhenZooming: false }).addTo(this.map);
    L.control.scale({ imperial: false }).addTo(this.map);
    if (hasTiles) {
      // The class follows the latest tile: one that loads sets it, one that fails takes it away,
      // and the next success brings it back.
      L.tileLayer(environment.mapTilesURL, { attribution: '© OpenStreetMap' })
        .on('tileload', () => host.classList.add('has-streets'))
        .on('tileerror', () => host.classList.remove('has-streets'))
        .addTo(this.map);
      this.map.attributionControl.setPrefix(false);
    }
    this.names = new LeafletPlaceNames(this.map);
    this.rings = new LeafletDistanceRings(this.map);
    // Leaflet remembers its container's size, so it must be told when the host changes, or it
    // would draw for the old one.
    this.sizes = new ResizeObserver(() => this.map.invalidateSize());
    this.sizes.observe(host);
  }

  async addMarkers(markers: readonly LabelledMarker[]): Promise<string[]> {
    return markers.map(({ coordinate, iconUrl, iconSize, iconAnchor, zIndex, label }) => {
      const icon = L.icon({
        iconUrl,
        iconSize: [iconSize.width, iconSize.height],
        iconAnchor: [iconAnchor.x, iconAnchor.y],
      });
      // The factor keeps the given order stronger than the place on the screen: zIndex 2 becomes
      // 200,000 and stays above zIndex 1 at 100,000, wherever the two lie.
      const marker = L.marker(coordinate, { icon, alt: label, zIndexOffset: zIndex * PX_PER_LAYER });
      const id = this.add(marker);
      // The listener is looked up at the time of the tap, so markers added before onMarkerTap()
      // report too. Enter does the same for the keyboard.
      marker.on('click', () => this.reportTap?.(id));
      marker.on('keypress', ({ originalEvent }) => originalEvent.key === 'Enter' && this.reportTap?.(id));
      return id;
    });
  }

  async removeMarkers(ids: readonly string[]): Promise<void> {
    ids.forEach((id) => this.remove(id));
  }

  async addPolyline({ path, strokeWeight, strokeColor }: MapPolyline): Promise<string> {
    return this.add(L.polyline([...path], { weight: strokeWeight, color: strokeColor, interactive: false }));
  }

  async removePolyline(id: string): Promise<void> {
    this.remove(id);
  }

  /**
   * A field that is left out keeps its current value, so a camera with only a zoom stays where it
   * is.
   */
  async setCamera({
    coordinate = this.map.getCenter(),
    zoom = this.map.getZoom(),
    animate = false,
  }: MapCamera): Promise<void> {
    this.map.setView(coordinate, zoom, { animate });
  }

  async fitBounds({ southwest, northeast }: MapBounds, padding: number): Promise<void> {
    this.map.fitBounds(L.latLngBounds(southwest, northeast), { padding: [padding, padding] });
  }

  async getBounds(): Promise<MapBounds> {
    const bounds = this.map.getBounds();
    return { southwest: pointOf(bounds.getSouthWest()), northeast: pointOf(bounds.getNorthEast()) };
  }

  /**
   * Shows a dot at the user's position and refreshes it every 30 seconds. A second call does
   * nothing while the first is still following.
   */
  async showUserLocation(): Promise<void> {
    if (this.locating) return;
    const icon = L.divIcon({ className: 'user-location', iconSize: [20, 20] });
    // The centre is only a placeholder: the dot isn't added to the map until a position arrives.
    // Its offset of 150,000 lies between zIndex 1 and 2.
    const dot = L.marker(this.map.getCenter(), {
      icon,
      interactive: false,
      keyboard: false,
      zIndexOffset: 1.5 * PX_PER_LAYER, // no park hides it
    });
    const geolocation = this.injector.get(GeolocationRepository);
    const follow = async (): Promise<void> => {
      const position = await geolocation.getCurrentPosition();
      // The map may have been destroyed while the position was awaited, so the timer is checked
      // again. A failed reading leaves the dot and rings as they were.
      if (!this.locating || position.isLeft()) return;
      const { latitude, longitude } = position.extract();
      // These are the same rings that showDistancesFrom() moves, so the later call decides their
      // centre.
      this.rings.showAround({ lat: latitude, lng: longitude });
      // The element exists only once the dot is on the map, so its attributes are set after addTo.
      const place = dot.setLatLng([latitude, longitude]).addTo(this.map).getElement();
      place?.setAttribute('role', 'img');
      place?.setAttribute('aria-label', 'Sua localização');
    };
    // The timer is set before the first follow(), which would otherwise take the map for a
    // destroyed one and return.
    this.locating = setInterval(() => void follow(), LOCATION_REFRESH_IN_MS);
    await follow();
  }

  showPlaceNames(names: readonly PlaceName[]): void {
    this.names.show(names);
  }

  showDistancesFrom(point: MapPoint): void {
    this.rings.showAround(point);
  }

  async onMarkerTap(listener: (id: string) => void): Promise<void> {
    this.reportTap = listener;
  }

  async onCameraIdle(listener: (bounds: MapBounds) => void): Promise<void> {
    // Leaflet fires moveend after a zoom as well, so the listener hears of both. Each call adds
    // another listener, whereas onMarkerTap() replaces the one before.
    this.map.on('moveend', async () => listener(await this.getBounds()));
  }

  async destroy(): Promise<void> {
    clearInterval(this.locating);
    // Clearing the field also stops a follow() that is still waiting from touching the removed
    // map.
    this.locating = undefined;
    this.sizes.disconnect();
    Object.assign(this.map, { _animatingZoom: false }); // else leaflet goes on zooming a map that is gone, and fails
    this.map.remove();
    this.ground.destroy();
  }

  private add(layer: L.Layer): string {
    this.lastId += 1;
    const id = `${this.lastId}`;
    this.layers.set(id, layer.addTo(this.map));
    return id;
  }

  /**
   * An unknown id, or one already removed, changes nothing.
   */
  private remove(id: string): void {
    this.layers.get(id)?.remove();
    this.layers.delete(id);
  }
}
