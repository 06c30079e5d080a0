import { decodePolyline } from '@/core/geo/decodePolyline';
import { toCoordinate } from '@/core/geo/toCoordinate';
import type { HubReportRow } from '@/features/data/vehicle/types/reports';
import type { Coordinate } from '@/platform/map/types';

type Hubs = Readonly<Record<string, { fence_center?: Partial<Coordinate> | null }>>;

export interface TripRoute {
  startLoc: Coordinate;
  endLoc: Coordinate;
  polylineCoordinates: Coordinate[];
}

function centreOf(hubs: Hubs | undefined, id = '') {
  const centre = hubs?.[id]?.fence_center;
  return toCoordinate({ lat: centre?.latitude, lng: centre?.longitude });
}

/** Nothing unless both ends are known, from the trip or else from its hubs. Without a track it is a straight line. */
export function getTripRoute(trip: HubReportRow, hubs: Hubs | undefined): TripRoute | undefined {
  const { start, end, polyline } = trip.static_map_data ?? {};
  const startLoc = toCoordinate(start) ?? centreOf(hubs, trip.start_geo_id);
  const endLoc = toCoordinate(end) ?? centreOf(hubs, trip.end_geo_id);
  if (!startLoc || !endLoc) return undefined;
  const track = decodePolyline(polyline ?? '');
  return { startLoc, endLoc, polylineCoordinates: track.length > 0 ? track : [startLoc, endLoc] };
}
