import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useNow } from '@/ui/dates/useNow';
import { readBatteryTemperature } from '../batteryTemperature/readBatteryTemperature';
import { showLastUpdate } from '../batteryTemperature/texts';

/** The battery temperatures of the vehicle in focus; an answer about another vehicle counts as none yet. */
export function useBatteryTemperature() {
  const state = useStateAtPath('healthAlgos');
  const vehicleId = useCurrentVehicleId();
  const held = state?.vehicleId === vehicleId ? state : undefined;
  const now = useNow();
  const battery = readBatteryTemperature(held?.holdAlgosData.health_output, now);
  return {
    ...battery,
    loader: held?.loader ?? true,
    /** No answer about this vehicle has ever come. */
    hasFailed: Boolean(held?.loaded && !held.holdAlgosData.status),
    lastUpdate: showLastUpdate(battery.context.time, now),
  };
}
