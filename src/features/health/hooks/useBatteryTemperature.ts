import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { readBatteryTemperature } from '../batteryTemperature/readBatteryTemperature';

/** The battery temperatures of the vehicle in focus; an answer about another vehicle counts as none yet. */
export function useBatteryTemperature() {
  const state = useStateAtPath('healthAlgos');
  const vehicleId = useCurrentVehicleId();
  const held = state?.vehicleId === vehicleId ? state : undefined;
  return { loader: held?.loader ?? true, ...readBatteryTemperature(held?.holdAlgosData.health_output) };
}
