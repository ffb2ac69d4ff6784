/*
 * Tests MapView against a canvas that keeps its markers in memory. The tests drive the view as a
 * phone would, through taps and camera moves, and then read the labels that remain. They cover
 * when parks become one cluster, which taps are reported, and what is left after moves that
 * overlap.
 */
import { buildDestinationPin, buildParkPin } from '../../../parks/records/map-markers';
import { Position } from '../../../parks/records/position';
import { LabelledMarker, MapCamera, MapCanvas } from './map-canvas';
import { MapBounds } from './map-point';
import { MapView } from './map-view';

const at = (longitude: number): Position => new Position({ latitude: -23.5, longitude });
/**
 * Neighbours lie 0.0001 degrees apart, so ten pins span only 0.0009 degrees and crowd together.
 */
const pins = (count: number, longitude: number): ReturnType<typeof buildParkPin>[] =>
  Array.from({ length: count }, (_, index) =>
    buildParkPin({ position: at(longitude + index * 0.0001), isSelected: true, isValet: false }),
  );

/** Draws nothing, but knows what it shows. */
class FakeCanvas {
  readonly shown = new Map<string, LabelledMarker>();
  readonly setCamera = vi.fn(async (_camera: MapCamera) => undefined);
  tap: (id: string) => void = () => undefined;
  private idle: (bounds: MapBounds) => void = () => undefined;
  private ids = 0;
  /**
   * The view is 0.1 degrees wide: it starts at -46.7 and reaches -46.6, so pins at -46.65 are
   * inside.
   */
  private west = -46.7;

  async onMarkerTap(listener: (id: string) => void): Promise<void> {
    this.tap = listener;
  }

  async onCameraIdle(listener: (bounds: MapBounds) => void): Promise<void> {
    this.idle = listener;
  }

  async getBounds(): Promise<MapBounds> {
    return { southwest: { lat: -23.6, lng: this.west }, northeast: { lat: -23.4, lng: this.west + 0.1 } };
  }

  async addMarkers(markers: readonly LabelledMarker[]): Promise<string[]> {
    // The answer comes a turn later, so a second move can begin while the first is still adding
    // markers.
    await new Promise((resolve) => setTimeout(resolve)); // as a phone does
    return markers.map((marker) => {
      this.ids += 1;
      this.shown.set(`${this.ids}`, marker);
      return `${this.ids}`;
    });
  }

  async removeMarkers(ids: readonly string[]): Promise<void> {
    ids.forEach((id) => this.shown.delete(id));
  }

  async move(west: number): Promise<void> {
    this.west = west;
    this.idle(await this.getBounds());
  }

  get labels(): string[] {
    return [...this.shown.values()].map(({ label }) => label);
  }
}

describe('a map', () => {
  const options = { label: 'Parque', minClusterSize: 10 };
  let canvas: FakeCanvas;
  let map: MapView;

  beforeEach(async () => {
    canvas = new FakeCanvas();
    const element = document.createElement('div');
    // An element that was never laid out has a width of 0, so the test gives it one.
    Object.defineProperty(element, 'clientWidth', { value: 390 });
    map = await MapView.on(canvas as unknown as MapCanvas, element);
  });

  it('draws nine parks that crowd, and of ten only their number', async () => {
    await map.clusterMarkers(pins(9, -46.65), options);
    expect(canvas.labels).toEqual(Array(9).fill('Parque'));
    // The second call replaces the nine markers, since only the cluster's label is left.
    await map.clusterMarkers(pins(10, -46.65), options);
    expect(canvas.labels).toEqual(['10 estacionamentos']);
  });

  it('goes closer where a cluster is tapped, and tells of any other marker', async () => {
    const tapped = vi.fn();
    map.onMarkerTap(tapped);
    await map.clusterMarkers(pins(10, -46.65), options);
    // The cluster is the only marker so far, so the first key is its id.
    const [cluster = ''] = canvas.shown.keys();
    const [destination = ''] = await map.addMarkers([buildDestinationPin(at(-46.65))], 'Destino');
    canvas.tap(cluster);
    expect(canvas.setCamera).toHaveBeenCalledOnce();
    canvas.tap(destination);
    // Only the destination was reported; the tap on the cluster moved the camera instead.
    expect(tapped.mock.calls).toEqual([[{ lat: -23.5, lng: -46.65 }]]);
  });

  it('shows what is around the last of several quick moves, and markers of its own anywhere', async () => {
    await map.addMarkers([buildDestinationPin(at(-46.65))], 'Destino');
    await map.clusterMarkers([...pins(1, -46.65), ...pins(2, -45), ...pins(3, -44)], options);
    // Neither move is awaited, so they overlap. The first view holds the two pins at -45, the
    // second the three at -44; only those three may remain, beside the destination, which lies
    // outside both views.
    void canvas.move(-45.05);
    void canvas.move(-44.05);
    await vi.waitFor(() => expect(canvas.labels).toEqual(['Destino', 'Parque', 'Parque', 'Parque']));
  });
});
