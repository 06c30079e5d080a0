import type { AlertLog } from '@/core/records/alert';
import { useOwnAccountValue, useSpecValue } from '@/core/store/selectors';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useTranslation } from '@/i18n';
import { typeOf } from '../details/alertRecord';
import type { FactSetting } from '../details/listFacts';
import { useQuantities } from './useQuantities';

export function useFactSetting(alert: AlertLog): FactSetting {
  const { vehicle_id: vehicleId, ng_config, account_type } = alert;
  const spec = useSpecValue({ vehicleId });
  const wantsApu = Boolean(useOwnAccountValue('config.ui.apu_consumption'));
  const quantities = useQuantities();
  const { dateWords } = useTranslation();
  const vehicleFuel = useVehicleFuel({ vehicleId, fuelType: ng_config?.ng_type || account_type });
  return {
    ...quantities,
    dateWords,
    fuel: typeOf(alert).startsWith('def') ? quantities.fuelOf('liquid') : vehicleFuel,
    // A mixer with a power take-off turns its drum with the main engine.
    reportsApu: wantsApu && spec?.vehicle_type === 'transit_mixer' && !spec.tags?.includes('pto'),
    showsProbableVariation: Boolean(useOwnAccountValue('config.ui.probableVariation.isEnabled')),
  };
}
