import { getConfig } from '@/core/config/configStore';
import type { AppState } from '@/core/store/appState';
import { getAtPath } from '@/core/store/path';
import type { Period } from '../types/insights';
import type { LossParameters } from './lossQueries';

/** Litres below which a loss doesn't count; the filters keep one for each vehicle. */
export const lossThresholdOf = ({ filters }: AppState, vehicleId: string): unknown =>
  getAtPath(filters, `["minFuelThreshold-${vehicleId}"]`);

export function lossPeriodOf({ filters }: AppState): Partial<Period> {
  const timeAt = (end: string) => Number(getAtPath(filters, `dateRangeForLossSummary.${end}`)) || undefined;
  return { startTime: timeAt('startTime'), endTime: timeAt('endTime') };
}

export function requireCurrentVehicle({ vehicle }: AppState): string {
  if (!vehicle?.currentVehicle) throw new Error('Vehicle Id is not available');
  return vehicle.currentVehicle;
}

export function lossParametersOf(
  state: AppState,
  { vehicleId, startTime, endTime, minThreshold }: Period & { vehicleId: string; minThreshold?: number },
): LossParameters {
  const specId = state.vehicle?.vehicleList.hashedVehicles?.[vehicleId]?.spec_id;
  const highway = state.specs?.hashedSpecs?.[specId ?? '']?.mileage?.highway;
  return {
    startTime,
    endTime,
    // A number would drop its condition, and the query would add up the whole fleet.
    vehicleId: String(vehicleId),
    accountId: getConfig().accountId,
    minThresholdForFuelInLtr: minThreshold ?? lossThresholdOf(state, vehicleId),
    doubleHighwayMileage: 2 * Number(highway) || null,
  };
}

/** For the vehicle in focus and the period of the filters. */
export function currentLossParameters(state: AppState): LossParameters {
  const { startTime, endTime } = lossPeriodOf(state);
  if (!startTime || !endTime) throw new Error('Invalid date range');
  return lossParametersOf(state, { vehicleId: requireCurrentVehicle(state), startTime, endTime });
}

/** The loss tables' words mean the opposite of the back end's numbers. */
const DIRECTIONS: Readonly<Record<string, number>> = { asc: -1, desc: 1 };

export const sortByNormalizer = (sortBy?: readonly { field: string; sort: string }[]) =>
  sortBy && Object.fromEntries(sortBy.map(({ field, sort }) => [field, DIRECTIONS[sort]]));

export function lossOrderOf({ filters }: AppState) {
  const sortBy = getAtPath(filters, 'lossTableSortBy');
  return sortByNormalizer(Array.isArray(sortBy) ? sortBy : undefined);
}
