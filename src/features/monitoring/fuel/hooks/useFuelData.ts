import { useCurrentVehicleId, useIsFuelInKgs } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getFuelPoints } from '../fuelPoints';
import { useChartSetting } from './useChartSetting';

/** The stored answer as points; none while another is on its way. */
export function useFuelData() {
  const info = useStateAtPath('fuel.fuelInfo');
  const loading = useStateAtPath('fuel.loading');
  const setting = useChartSetting();
  const { isFuelInKgs } = useIsFuelInKgs(useCurrentVehicleId());
  return getFuelPoints(loading ? null : info, { ...setting, isFuelInKgs });
}
