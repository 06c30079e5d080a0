import type { VehicleListQuery } from '@/features/data/vehicle/types/list';

interface Point {
  latitude?: number;
  longitude?: number;
}

/** What a geofence's record says of its area. */
interface HubShape {
  fence_center?: Point | null;
  /** Metres; a polygon has none, or 0. */
  radius?: number | null;
  points?: readonly Point[] | null;
}

const asText = ({ latitude, longitude }: Point) => `${latitude},${longitude}`;

export const isHubAvailable = (centre: Point | null | undefined): centre is Required<Point> =>
  Boolean(centre?.latitude && centre.longitude);

export const getPolygonQueryString = (points: HubShape['points']) => points?.map(asText).join('|') ?? '';

/** The options that narrow a list to a hub; none for a hub without a centre. */
export function getHubGeometry({
  fence_center,
  radius,
  points,
}: HubShape = {}): Pick<VehicleListQuery, 'near' | 'max_dist' | 'inside_polygon'> {
  if (!isHubAvailable(fence_center)) return {};
  if (radius) return { near: asText(fence_center), max_dist: radius };
  return points?.length ? { inside_polygon: getPolygonQueryString(points) } : { near: asText(fence_center) };
}
