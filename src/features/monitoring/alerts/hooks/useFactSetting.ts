import type { AlertLog } from '@/core/records/alert';
import { useIsFuelInKgs, useOwnAccountValue, useSpecValue } from '@/core/store/selectors';
import type { FactSetting } from '../details/listFacts';
import { useQuantities } from './useQuantities';

export function useFactSetting({ vehicle_id, ng_config, account_type }: AlertLog): FactSetting {
  const spec = useSpecValue({ vehicleId: vehicle_id });
  const wantsApu = Boolean(useOwnAccountValue('config.ui.apu_consumption'));
  return {
    ...useQuantities(),
    isGas: useIsFuelInKgs(vehicle_id, ng_config?.ng_type || account_type).isFuelInKgs,
    // A mixer with a power take-off turns its drum with the main engine.
    reportsApu: wantsApu && spec?.vehicle_type === 'transit_mixer' && !spec.tags?.includes('pto'),
    showsProbableVariation: Boolean(useOwnAccountValue('config.ui.probableVariation.isEnabled')),
  };
}
