import { Capacitor } from '@capacitor/core';
import { GoogleMap, LatLngBounds } from '@capacitor/google-maps';
import { sleep } from '../../time/sleep';
import { environment } from '../../environment/environment';
import { GOOGLE_MAP_STYLE } from './google-map-style';
import { LabelledMarker, MapCamera, MapCanvas, MapOptions, MapPolyline } from './map-canvas';
import { MapBounds } from './map-point';
import { MAP_REGION } from './map-region';

/** The phone says that the map is there a little before it takes markers. */
const READY_AFTER_IN_MS = 300;
const CAMERA_RETRY_IN_MS = 120;
const CAMERA_PATIENCE_IN_MS = 4000;

const isStillBeingMade = (error: unknown): boolean =>
  Capacitor.getPlatform() === 'ios' &&
  String((error as Partial<Error> | undefined)?.message).includes('Google map view is not initialized yet');

/** The phone's own map. The phone draws it beneath the page, or within it, where its element is. */
export class GoogleMapCanvas implements MapCanvas {
  static async open({ id, element, center, zoom }: MapOptions): Promise<GoogleMapCanvas> {
    const place = document.createElement('capacitor-google-map'); // iOS looks for an element of this kind
    Object.assign(place.style, { display: 'block', width: '100%', height: '100%' });
    element.replaceChildren(place);
    const { southwest, northeast } = MAP_REGION;
    const map = await GoogleMap.create({
      id,
      element: place,
      apiKey: environment.googleMapsAPIKey,
      forceCreate: true,
      config: {
        center,
        zoom,
        styles: GOOGLE_MAP_STYLE,
        restriction: {
          latLngBounds: {
            north: northeast.lat,
            south: southwest.lat,
            west: southwest.lng,
            east: northeast.lng,
          },
        },
      },
    });
    await sleep(READY_AFTER_IN_MS);
    return new GoogleMapCanvas(map);
  }

  private constructor(private readonly map: GoogleMap) {}

  addMarkers(markers: readonly LabelledMarker[]): Promise<string[]> {
    return this.map.addMarkers(markers.map(({ label: _, ...marker }) => marker)); // a title would open a bubble
  }

  removeMarkers(ids: readonly string[]): Promise<void> {
    return this.map.removeMarkers([...ids]);
  }

  async addPolyline({ path, ...line }: MapPolyline): Promise<string> {
    const [id = ''] = await this.map.addPolylines([{ ...line, path: [...path] }]);
    return id;
  }

  removePolyline(id: string): Promise<void> {
    return this.map.removePolylines([id]);
  }

  /** iOS may still be making the map when the first move comes: it gets a few seconds, then the move is dropped. */
  async setCamera(camera: MapCamera): Promise<void> {
    const givesUpAt = Date.now() + CAMERA_PATIENCE_IN_MS;
    for (;;) {
      try {
        return await this.map.setCamera(camera);
      } catch (error) {
        if (!isStillBeingMade(error)) throw error;
        if (Date.now() >= givesUpAt) return;
        await sleep(CAMERA_RETRY_IN_MS);
      }
    }
  }

  fitBounds({ southwest, northeast }: MapBounds, padding: number): Promise<void> {
    const center = {
      lat: (southwest.lat + northeast.lat) / 2,
      lng: (southwest.lng + northeast.lng) / 2,
    };
    return this.map.fitBounds(new LatLngBounds({ southwest, center, northeast }), padding);
  }

  getBounds(): Promise<MapBounds> {
    return this.map.getMapBounds();
  }

  showUserLocation(): Promise<void> {
    return this.map.enableCurrentLocation(true);
  }

  showPlaceNames(): void {
    // It has streets.
  }

  showDistancesFrom(): void {
    // It has streets.
  }

  onMarkerTap(listener: (id: string) => void): Promise<void> {
    return this.map.setOnMarkerClickListener(({ markerId }) => listener(markerId));
  }

  onCameraIdle(listener: (bounds: MapBounds) => void): Promise<void> {
    return this.map.setOnCameraIdleListener(({ bounds }) => listener(bounds));
  }

  destroy(): Promise<void> {
    return this.map.destroy();
  }
}
