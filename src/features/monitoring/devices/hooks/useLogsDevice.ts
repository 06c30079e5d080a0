import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';

/** The device whose messages are listed: the one that the user picked, else the vehicle's own. */
export function useLogsDevice() {
  const pickedImei = useStateAtPath('ideviceSlice.logs.filters.idevice.value.imei');
  const ownImei = useCurrentVehicleField('idevice.imei') || undefined;
  return { pickedImei, ownImei, imei: pickedImei || ownImei };
}
