import type { DurationPair } from '@/core/format/duration';
import type { Coordinates } from '@/core/geo/distance';

export interface NearbyVehiclesRequest {
  near: Coordinates;
  /** Kilometres, unless `unitInM` is set. */
  maxDist: number;
  unitInM?: boolean;
  /** Is left out of the result. */
  vehicleId?: string;
  only_owner?: boolean;
  pnum?: number;
  psize?: number;
}

/** Of a vehicle without a position, the coordinates and the distance are not numbers. */
export interface NearbyVehicleEntry extends Coordinates {
  id: string;
  plate?: string;
  status?: string;
  location: Coordinates;
  /** Heading in degrees. */
  rotation?: number;
  vehicleType?: string;
  specId?: string;
  timeSince?: DurationPair;
  /** Kilometres. */
  distanceFromVehicle: number;
}
