import Supercluster from 'supercluster';
import type { Coordinate, Region } from '@/platform/map/types';

export interface ClusterPoint {
  id: string;
  location: Coordinate;
}

export interface Cluster {
  clusterId: number;
  pointCount: number;
  coordinate: Coordinate;
}

/** Pixels around a point within which others join it. */
const RADIUS = 52;
const TILE = 256;
/** From the next zoom on every point stands alone. */
const DEEPEST = 16;
/** Share of the screen that is drawn beyond each side, so that a drag doesn't run into emptiness. */
const MARGIN = 0.1;

/** What a map shows: the region that its insets leave free, and its camera's zoom. */
export interface Sight {
  region: Region;
  zoom: number;
  /** Pixels of the widest inset. */
  covered: number;
}

/** Takes a moment for thousands of points, after which each sight is answered at once. */
export function indexClusters<Point extends ClusterPoint>(points: readonly Point[]) {
  const index = new Supercluster<{ point: Point }>({ radius: RADIUS, extent: TILE, maxZoom: DEEPEST }).load(
    points.map((point) => ({
      type: 'Feature',
      properties: { point },
      geometry: { type: 'Point', coordinates: [point.location.longitude, point.location.latitude] },
    })),
  );
  // The index hands out new records each time; the same cluster must stay the same record.
  const known = new Map<number, Cluster>();

  return {
    findIn({ region, zoom, covered }: Sight): { clusters: Cluster[]; singles: Point[] } {
      const underInsets = (covered * 360) / TILE / 2 ** zoom;
      const north = region.latitudeDelta * (0.5 + MARGIN) + underInsets;
      const east = region.longitudeDelta * (0.5 + MARGIN) + underInsets;
      const { latitude: y, longitude: x } = region;
      const found = index.getClusters([x - east, y - north, x + east, y + north], Math.round(zoom));

      const clusters: Cluster[] = [];
      const singles: Point[] = [];
      for (const { properties, geometry } of found) {
        if (!('cluster' in properties)) {
          singles.push(properties.point);
          continue;
        }
        const { cluster_id: clusterId, point_count: pointCount } = properties;
        const [longitude = 0, latitude = 0] = geometry.coordinates;
        const cluster = known.get(clusterId) ?? {
          clusterId,
          pointCount,
          coordinate: { latitude, longitude },
        };
        known.set(clusterId, cluster);
        clusters.push(cluster);
      }
      return { clusters, singles };
    },
    /** Where a cluster falls apart. */
    getOpeningZoom: ({ clusterId }: Cluster) => index.getClusterExpansionZoom(clusterId),
  };
}
