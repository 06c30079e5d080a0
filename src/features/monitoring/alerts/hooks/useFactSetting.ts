import type { AlertLog } from '@/core/records/alert';
import { useOwnAccountValue, useSpecValue } from '@/core/store/selectors';
import { useAccountFacts } from '@/core/units/accountUnits';
import { getFuelAndMileageMultipliers } from '@/core/units/naturalGas';
import { createUnits, useFuelOf } from '@/core/units/UnitsProvider';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useTranslation } from '@/i18n';
import { typeOf } from '../details/alertRecord';
import type { FactSetting } from '../details/listFacts';
import { useQuantities } from './useQuantities';

/** Somebody who opens a shared link without signing in has no account. The alert then says how its fleet counts gas. */
function useFuelOfAlert({ ng_config }: AlertLog) {
  const fuelOf = useFuelOf();
  const account = useAccountFacts();
  const isAccountKnown = useOwnAccountValue('config.ui') !== '';
  const naturalGas = getFuelAndMileageMultipliers(ng_config?.ng_unit, ng_config?.account_type);
  return isAccountKnown || !naturalGas.ngUnitFuelMultiplier
    ? fuelOf
    : createUnits({ ...account, naturalGas }).fuelOf;
}

export function useFactSetting(alert: AlertLog): FactSetting {
  const { vehicle_id: vehicleId, ng_config, account_type } = alert;
  const spec = useSpecValue({ vehicleId });
  const wantsApu = Boolean(useOwnAccountValue('config.ui.apu_consumption'));
  const quantities = useQuantities();
  const { dateWords } = useTranslation();
  const { energy } = useVehicleFuel({ vehicleId, fuelType: ng_config?.ng_type || account_type });
  const fuelOf = useFuelOfAlert(alert);
  return {
    ...quantities,
    fuelOf,
    dateWords,
    fuel: fuelOf(typeOf(alert).startsWith('def') ? 'liquid' : energy),
    // A mixer with a power take-off turns its drum with the main engine.
    reportsApu: wantsApu && spec?.vehicle_type === 'transit_mixer' && !spec.tags?.includes('pto'),
    showsProbableVariation: Boolean(useOwnAccountValue('config.ui.probableVariation.isEnabled')),
  };
}
