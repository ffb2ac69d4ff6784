import Supercluster from 'supercluster';
import { LabelledMarker } from './map-canvas';
import { MapBounds, MapPoint } from './map-point';

/** What is drawn for one marker, or for many that crowd. */
export interface Drawable {
  readonly marker: LabelledMarker;
  /** Of a cluster: the zoom that takes it apart. */
  readonly opensAtZoom?: number;
}

const RADIUS_PX = 100;
const TILE_PX = 256;
const LAST_CLUSTERED_ZOOM = 16;
/** The numbers there are pictures of; each reads "or more". */
const PICTURED_COUNTS = [1000, 500, 200, 100, 50, 20];

function clusterMarker(coordinate: MapPoint, count: number): LabelledMarker {
  const pictured = PICTURED_COUNTS.find((least) => count >= least) ?? 10;
  const size = 26 + 8 * `${pictured}`.length;
  return {
    coordinate,
    iconUrl: `assets/illustrations/map-cluster-${pictured}.png`,
    iconSize: { width: size, height: size },
    iconAnchor: { x: size / 2, y: size / 2 },
    zIndex: 1,
    label: `${count} estacionamentos`,
  };
}

/** Markers that stand together where they would cover one another. */
export class MarkerClusters {
  private readonly index: Supercluster<Drawable>;
  private readonly clusters = new Map<number, Drawable>();

  constructor(markers: readonly LabelledMarker[], minClusterSize: number) {
    this.index = new Supercluster({
      radius: RADIUS_PX,
      extent: TILE_PX,
      maxZoom: LAST_CLUSTERED_ZOOM,
      minPoints: minClusterSize,
    });
    this.index.load(
      markers.map((marker) => ({
        type: 'Feature',
        properties: { marker },
        geometry: { type: 'Point', coordinates: [marker.coordinate.lng, marker.coordinate.lat] },
      })),
    );
  }

  /** The same object each time for the same markers. */
  within({ southwest, northeast }: MapBounds, zoom: number): Drawable[] {
    return this.index
      .getClusters([southwest.lng, southwest.lat, northeast.lng, northeast.lat], Math.round(zoom))
      .map(({ properties, geometry: { coordinates } }) => {
        if (!('cluster' in properties)) return properties;
        const [lng = 0, lat = 0] = coordinates;
        return this.cluster(properties.cluster_id, { lat, lng }, properties.point_count);
      });
  }

  private cluster(id: number, coordinate: MapPoint, count: number): Drawable {
    const known = this.clusters.get(id);
    if (known) return known;
    const opensAtZoom = this.index.getClusterExpansionZoom(id);
    const cluster = { marker: clusterMarker(coordinate, count), opensAtZoom };
    this.clusters.set(id, cluster);
    return cluster;
  }
}
