import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';

/** A field of the vehicle in focus; an empty text while there is none. */
export const useCurrentVehicleField = <Path extends string>(path: Path) =>
  useVehicleValue(path, useCurrentVehicleId());
