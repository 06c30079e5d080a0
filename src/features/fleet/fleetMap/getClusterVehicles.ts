/*
 * Turns vehicle ids into points for the map and works out the region that frames them. Ids without
 * a position drop out, and the rest keep their order.
 */
import { getBoundsOfDistance } from '@/core/geo/getBoundsOfDistance';
import { enclose } from '@/core/geo/getRegionForCoordinates';
import { regionAround } from '@/core/geo/regions';
import { toCoordinate } from '@/core/geo/toCoordinate';
import type { VehiclesById } from '@/features/data/vehicle/types/list';
import { OTV_FRAME_DISTANCE } from '@/features/maps/baseMap/dealers';
import type { Coordinate, Region } from '@/platform/map/types';
import type { ClusterPoint } from '@/ui/map/clusters';

/** The vehicles that have a position, and the region that holds them and the service area around `center`. */
export function getClusterVehicles(
  ids: readonly string[],
  records: VehiclesById,
  center?: Coordinate,
): { clusterVehicles: ClusterPoint[]; totalRegion?: Region } {
  // With a center but no ids, the region spans one degree each way instead of the service area's
  // corners.
  if (center && ids.length === 0) return { clusterVehicles: [], totalRegion: regionAround(center, 1) };

  const clusterVehicles = ids.flatMap((id) => {
    const location = toCoordinate(records[id]?.last_state?.loc);
    return location ? { id, location } : [];
  });
  // The corners widen the region but never join `clusterVehicles`, so they aren't drawn as
  // vehicles.
  const corners = center ? getBoundsOfDistance(center, OTV_FRAME_DISTANCE) : [];
  return {
    clusterVehicles,
    totalRegion: enclose([...corners, ...clusterVehicles.map(({ location }) => location)]),
  };
}
