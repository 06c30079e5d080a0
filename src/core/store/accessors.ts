import type { DriverRecord } from '@/core/records/driver';
import type { VehicleRecord } from '@/core/records/vehicle';
import type { AppState } from './appState';
import { getAtPath, type KnownPath, type PathValue } from './path';
import { store } from './store';

/** For code that runs outside a component's render: each function reads the store at the moment of the call. */
export const getStoreValue = <Path extends string>(
  state: AppState | null | undefined,
  path: KnownPath<AppState, Path>,
) => getAtPath(state ?? store.getState(), path) as PathValue<AppState, Path>;

export const getCurrentVehicleId = (state?: AppState | null) =>
  (state ?? store.getState()).vehicle?.currentVehicle;

export const getVehicleByIdFromStore = (vehicleId: string): VehicleRecord | null =>
  store.getState().vehicle?.vehicleList?.hashedVehicles?.[vehicleId] ?? null;

export const getCurrentVehicle = () => getVehicleByIdFromStore(getCurrentVehicleId() ?? '');

/** The vehicle to ask the back end about: a demo vehicle borrows each kind of data from a real one. */
export function getDemoAwareVehicleId(vehicleId: string, kind: 'location' | 'fuel' | 'def'): string {
  const vehicle = getVehicleByIdFromStore(vehicleId);
  return (vehicle?.demo_vehicle && vehicle[`${kind}_vehicle_id`]) || vehicleId;
}

export function getDriversByIdsFromStore(driverIds: readonly string[] = []): DriverRecord[] {
  const drivers = store.getState().driver?.hashedDrivers;
  return driverIds.flatMap((id) => drivers?.[id] ?? []);
}

export const getCurrentFiltersInWidget = (widgetId: string) =>
  store.getState().widgets?.[widgetId]?.currentFilters;

/** The applied filters that a widget takes part in. A filter that isn't set keeps its key, without a value. */
export function getCurrentFilterBasedOnWidget(widgetId: string): Record<string, unknown> {
  const { filters = {}, widgets } = store.getState();
  const { globalFilters = [] } = widgets?.[widgetId] ?? {};
  const share: Record<string, unknown> = Object.fromEntries(globalFilters.map((key) => [key, filters[key]]));
  if (filters.timeRange) {
    share.startTime = new Date(filters.timeRange.start).getTime();
    share.endTime = new Date(filters.timeRange.end).getTime();
  }
  return share;
}
