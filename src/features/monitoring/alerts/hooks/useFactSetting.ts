import type { AlertLog } from '@/core/records/alert';
import { useOwnAccountValue, useSpecValue } from '@/core/store/selectors';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import type { FactSetting } from '../details/listFacts';
import { useQuantities } from './useQuantities';

export function useFactSetting({ vehicle_id, ng_config, account_type }: AlertLog): FactSetting {
  const spec = useSpecValue({ vehicleId: vehicle_id });
  const wantsApu = Boolean(useOwnAccountValue('config.ui.apu_consumption'));
  const fuel = useVehicleFuel({ vehicleId: vehicle_id, fuelType: ng_config?.ng_type || account_type });
  return {
    ...useQuantities(),
    isGas: fuel.energy === 'gas',
    // A mixer with a power take-off turns its drum with the main engine.
    reportsApu: wantsApu && spec?.vehicle_type === 'transit_mixer' && !spec.tags?.includes('pto'),
    showsProbableVariation: Boolean(useOwnAccountValue('config.ui.probableVariation.isEnabled')),
  };
}
