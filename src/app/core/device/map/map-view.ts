import { MapMarkerOptions } from '../../../parks/records/map-markers';
import { MapCamera, MapCanvas, MapPolyline, PlaceName } from './map-canvas';
import { MapBounds, MapPoint } from './map-point';
import { Drawable, MarkerClusters } from './marker-clusters';

const TILE_PX = 256;

/** As much again around what is seen, so that a small move shows no gaps. */
function withMargin({ southwest, northeast }: MapBounds): MapBounds {
  const lat = (northeast.lat - southwest.lat) / 2;
  const lng = (northeast.lng - southwest.lng) / 2;
  return {
    southwest: { lat: southwest.lat - lat, lng: southwest.lng - lng },
    northeast: { lat: northeast.lat + lat, lng: northeast.lng + lng },
  };
}

/** A map in an element of the page. Whatever draws it, markers crowd, stand and take taps alike. */
export class MapView {
  private readonly onMap = new Map<string, Drawable>();
  private readonly clustered = new Map<Drawable, string>();
  private clusters?: MarkerClusters;
  private redrawing?: Promise<void>;
  private isOutdated = false;
  private reportTap?: (point: MapPoint) => void;
  private reportIdle?: (bounds: MapBounds) => void;

  static async on(canvas: MapCanvas, element: HTMLElement): Promise<MapView> {
    const view = new MapView(canvas, element);
    await canvas.onCameraIdle((bounds) => {
      void view.redraw().catch(() => undefined); // the next move draws again
      view.reportIdle?.(bounds);
    });
    await canvas.onMarkerTap((id) => view.answerTap(id));
    return view;
  }

  private constructor(
    private readonly canvas: MapCanvas,
    private readonly element: HTMLElement,
  ) {}

  /** In pixels. */
  get size(): { readonly width: number; readonly height: number } {
    return { width: this.element.clientWidth, height: this.element.clientHeight };
  }

  /** They stand alone, whatever is around. The label is what a screen reader says. Gives their ids, in order. */
  async addMarkers(markers: readonly MapMarkerOptions[], label: string): Promise<readonly string[]> {
    const labelled = markers.map((marker) => ({ ...marker, label }));
    const ids = await this.canvas.addMarkers(labelled);
    labelled.forEach((marker, index) => this.onMap.set(ids[index]!, { marker }));
    return ids;
  }

  async removeMarkers(ids: readonly string[]): Promise<void> {
    const present = ids.filter((id) => this.onMap.delete(id));
    if (present.length) await this.canvas.removeMarkers(present);
  }

  /** Where so many crowd, one picture tells their number. Takes the place of what was clustered before. */
  async clusterMarkers(
    markers: readonly MapMarkerOptions[],
    { label, minClusterSize }: { readonly label: string; readonly minClusterSize: number },
  ): Promise<void> {
    const labelled = markers.map((marker) => ({ ...marker, label }));
    this.clusters = new MarkerClusters(labelled, minClusterSize);
    await this.redraw();
  }

  addPolyline(line: MapPolyline): Promise<string> {
    return this.canvas.addPolyline(line);
  }

  removePolyline(id: string): Promise<void> {
    return this.canvas.removePolyline(id);
  }

  setCamera(camera: MapCamera): Promise<void> {
    return this.canvas.setCamera(camera);
  }

  /** The padding is in pixels. */
  fitBounds(bounds: MapBounds, padding: number): Promise<void> {
    return this.canvas.fitBounds(bounds, padding);
  }

  getBounds(): Promise<MapBounds> {
    return this.canvas.getBounds();
  }

  showUserLocation(): Promise<void> {
    return this.canvas.showUserLocation();
  }

  /** For a map without streets of its own. */
  showPlaceNames(names: readonly PlaceName[]): void {
    this.canvas.showPlaceNames(names);
  }

  /** For a map without streets of its own. */
  showDistancesFrom(point: MapPoint): void {
    this.canvas.showDistancesFrom(point);
  }

  /** Clusters open by themselves. */
  onMarkerTap(listener: (point: MapPoint) => void): void {
    this.reportTap = listener;
  }

  onCameraIdle(listener: (bounds: MapBounds) => void): void {
    this.reportIdle = listener;
  }

  destroy(): Promise<void> {
    return this.canvas.destroy();
  }

  private answerTap(id: string): void {
    const tapped = this.onMap.get(id);
    if (!tapped) return;
    const { coordinate } = tapped.marker;
    if (tapped.opensAtZoom === undefined) this.reportTap?.(coordinate);
    else void this.setCamera({ coordinate, zoom: tapped.opensAtZoom, animate: true });
  }

  /** One at a time; a camera that moved meanwhile has the last word. */
  private redraw(): Promise<void> {
    this.isOutdated = true;
    this.redrawing ??= this.drawUntilCurrent().finally(() => (this.redrawing = undefined));
    return this.redrawing;
  }

  private async drawUntilCurrent(): Promise<void> {
    while (this.isOutdated) {
      this.isOutdated = false;
      await this.drawClusters();
    }
  }

  private async drawClusters(): Promise<void> {
    if (!this.clusters) return;
    const bounds = await this.canvas.getBounds();
    const wanted = new Set(this.clusters.within(withMargin(bounds), this.zoomOf(bounds)));

    const missing = [...wanted].filter((drawable) => !this.clustered.has(drawable));
    const ids = missing.length ? await this.canvas.addMarkers(missing.map(({ marker }) => marker)) : [];
    missing.forEach((drawable, index) => {
      this.clustered.set(drawable, ids[index]!);
      this.onMap.set(ids[index]!, drawable);
    });

    const gone = [...this.clustered].filter(([drawable]) => !wanted.has(drawable));
    gone.forEach(([drawable]) => this.clustered.delete(drawable));
    await this.removeMarkers(gone.map(([, id]) => id));
  }

  private zoomOf({ southwest, northeast }: MapBounds): number {
    const worldInPx = (this.size.width * 360) / (northeast.lng - southwest.lng);
    return Math.log2(worldInPx / TILE_PX);
  }
}
