import { splitDuration } from '@/core/format/duration';
import type { StatusObject, VehicleRecord } from '@/core/records/vehicle';
import { withRecord } from '@/core/store/withRecord';
import type { FleetState } from '../types/state';

/** The state with these fields laid over one vehicle's record. Every other record stays the object that it was. */
export function withVehicle<State extends FleetState>(
  state: State,
  id: string,
  fields: Partial<VehicleRecord>,
): State {
  const { vehicleList } = state;
  const record = { id, ...vehicleList.hashedVehicles[id], ...fields };
  return {
    ...state,
    vehicleList: { ...vehicleList, hashedVehicles: withRecord(vehicleList.hashedVehicles, id, record) },
  };
}

export const timeSinceOf = (status: StatusObject | undefined) =>
  status?.last_update ? splitDuration(Date.now() - status.last_update) : undefined;
