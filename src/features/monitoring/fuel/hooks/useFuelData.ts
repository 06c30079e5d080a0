/*
 * Turns the current vehicle's stored fuel answer into points, by the chart's setting and by
 * whether the vehicle runs on gas.
 */
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { getFuelPoints } from '../fuelPoints';
import { useChartSetting } from './useChartSetting';

/** The stored answer as points; none while another is on its way. */
export function useFuelData() {
  const info = useStateAtPath('fuel.fuelInfo');
  const loading = useStateAtPath('fuel.loading');
  const setting = useChartSetting();
  const isFuelInKgs = useVehicleFuel({ vehicleId: useCurrentVehicleId() }).energy === 'gas';
  // `getFuelInfo` leaves the previous answer in the slice while it loads, so null goes in its
  // place.
  return getFuelPoints(loading ? null : info, { ...setting, isFuelInKgs });
}
