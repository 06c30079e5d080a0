import { VEHICLE_STATUSES } from '@/core/constants/vehicles';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { getMapStateFilter } from './mapFilters';

const { MOVING, STOPPED, NO_FIX: _asShown, ...OTHERS } = VEHICLE_STATUSES;
const STANDING: readonly string[] = [STOPPED, 'NO_FIX', ...Object.values(OTHERS)];

/** km/h. A tracker's position drifts, so the back end may call a vehicle moving that is slower than this. */
export const WALKING_PACE = 5;

export const mapVehiclesWithZeroSpeedToStopped = (vehicles: ReceivedVehicle[] = []): ReceivedVehicle[] =>
  vehicles.map((vehicle) => {
    const { status, status_object, last_state } = vehicle;
    const isSlow = (last_state?.sp ?? WALKING_PACE) < WALKING_PACE;
    if (!isSlow || (status !== MOVING && status_object?.state !== MOVING)) return vehicle;
    return {
      ...vehicle,
      status: STOPPED,
      status_object: { ...status_object, state: STOPPED, last_update: last_state?.timestamp },
    };
  });

export const filterVehiclesWithZeroSpeed = (vehicles?: ReceivedVehicle[]): ReceivedVehicle[] =>
  (Array.isArray(vehicles) ? vehicles : []).filter(({ status = '', last_state }) =>
    status === MOVING ? (last_state?.sp ?? 0) > WALKING_PACE : STANDING.includes(status),
  );

/** Vehicles that only seem to move are shown as stopped; when moving ones are asked for, not at all. */
export const applyZeroSpeedRule = (vehicles?: ReceivedVehicle[]) =>
  getMapStateFilter().includes('moving')
    ? filterVehiclesWithZeroSpeed(vehicles)
    : mapVehiclesWithZeroSpeedToStopped(vehicles);
