import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { ifSet } from '@/core/http/query';

/** A trip that somebody has planned for a vehicle. Distances are kilometres. */
export interface TripRecord {
  id?: string;
  /** As scheduled. */
  total_distance?: number | null;
  start_odometer?: number;
  /** The latest reading, while the trip runs. */
  end_odometer?: number;
  /** It runs between plain places and not between geofences. */
  geofence_independent?: boolean;
  start_location?: { name?: string };
  end_location?: { name?: string };
  /** The first tag is the name. */
  start_geofence?: { tag?: string[] };
  end_geofence?: { tag?: string[] };
}

export interface TripRequest extends Pick<ConfigOverrides, 'baseUrl' | 'token'> {
  tripId: string;
  /** The vehicle that the trip must belong to. */
  vehicleCheck?: string;
}

export async function getTripDefinitions({ tripId, vehicleCheck, ...overrides }: TripRequest) {
  const query = { ids: tripId, odometer: true, geofence: true, vehicle: ifSet(vehicleCheck) };
  const options = { as: { baseUrl: overrides.baseUrl, token: overrides.token } };
  return (await getOwn<ResponseEnvelope<TripRecord[]>>('trip/definition/getbyids?', query, options)).result;
}
