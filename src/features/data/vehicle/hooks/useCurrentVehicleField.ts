import type { VehicleRecord } from '@/core/records/vehicle';
import type { KnownPath } from '@/core/store/path';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';

/** A field of the vehicle in focus; an empty text while there is none. */
export const useCurrentVehicleField = <Path extends string>(path: KnownPath<VehicleRecord, Path>) =>
  useVehicleValue(path, useCurrentVehicleId());
