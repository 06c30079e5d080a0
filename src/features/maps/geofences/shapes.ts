import { getBoundsOfDistance } from '@/core/geo/getBoundsOfDistance';
import { isPlace } from '@/core/geo/toCoordinate';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import type { Coordinate } from '@/platform/map/types';
import type { Drawing } from './state/newGeofence';

export const LEAST_CORNERS = 3;

/** Degrees that the map spans around typed coordinates, and when it returns to a searched place. */
export const SEARCH_SPAN = 0.05;

export const isSamePoint = (one: Coordinate, other: Coordinate | null) =>
  one.latitude === other?.latitude && one.longitude === other.longitude;

export const getDistinctPoints = (points: readonly Coordinate[]) =>
  points.filter((point, index) => points.findIndex((other) => isSamePoint(point, other)) === index);

/** The circle of a drawing, once it is complete. */
export const getCircle = ({ mode, circleCenter: center, circleMapRadius: radius }: Drawing) =>
  mode === 'circle' && isPlace(center) && radius ? { center, radius } : undefined;

export const isPolygonComplete = ({ mode, polygonPoints }: Drawing) =>
  mode === 'polygon' && polygonPoints.length >= LEAST_CORNERS;

export const isShapeComplete = (drawing: Drawing) =>
  Boolean(getCircle(drawing)) || isPolygonComplete(drawing);

/** What a map must show for all of a drawing to be in sight; no points while nothing is drawn. */
export function getDrawingBounds(drawing: Drawing): readonly Coordinate[] {
  if (drawing.mode === 'polygon') return drawing.polygonPoints;
  const circle = getCircle(drawing);
  return circle ? getBoundsOfDistance(circle.center, circle.radius) : [];
}

/** The same of a stored geofence. */
export const getGeofenceBounds = ({ fence_center, radius, points }: GeofenceRecord): readonly Coordinate[] =>
  fence_center && radius ? getBoundsOfDistance(fence_center, radius) : (points ?? []);

export const isLatLngArray = (points: unknown): points is Coordinate[] =>
  Array.isArray(points) &&
  points.every((point) => typeof point?.latitude === 'number' && typeof point.longitude === 'number');
