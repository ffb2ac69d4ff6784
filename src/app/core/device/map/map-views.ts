import { EnvironmentInjector, Injectable, inject } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { MapCanvas, MapOptions } from './map-canvas';
import type { MapView } from './map-view';

/** Opens maps. Their code arrives with the first one. */
@Injectable({ providedIn: 'root' })
export class MapViews {
  private readonly injector = inject(EnvironmentInjector);

  /** On a phone its own map, which wants a key; in a browser one that needs neither a key nor a network. */
  async open(options: MapOptions): Promise<MapView> {
    const [{ MapView }, canvas] = await Promise.all([import('./map-view'), this.openCanvas(options)]);
    return MapView.on(canvas, options.element);
  }

  private async openCanvas(options: MapOptions): Promise<MapCanvas> {
    if (Capacitor.isNativePlatform()) {
      const { GoogleMapCanvas } = await import('./google-map-canvas');
      return GoogleMapCanvas.open(options);
    }
    const { LeafletMapCanvas } = await import('./leaflet-map-canvas');
    return new LeafletMapCanvas(options, this.injector);
  }
}
