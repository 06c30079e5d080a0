import { getConfig } from '@/core/config/configStore';
import { defaultConfig, imperialConfig } from '@/core/units/tables';

/** As a chart's axis names it: "kWh/mi" where the formatter writes "kWh/miles". */
export function getEvEfficiencyUnitSymbol(): string {
  const { accountConfig, user } = getConfig();
  const { imperial_units, distance_soc, kwh_distance = true } = accountConfig?.ui_config?.ui_config_all ?? {};
  const units = imperial_units || user?.access_config?.imperial_units ? imperialConfig : defaultConfig;
  if (distance_soc) return units.ev_efficiency_in_soc.unit.symbol;
  return (kwh_distance ? units.ev_efficiency : units.ev_efficiency_in_distance_kwh).unit.symbol;
}

/** Energy for a distance, of which less is better. */
export const checkEfficiencyUnitIfkWhPerkm = (symbol: string) => ['kWh/km', 'kWh/mi'].includes(symbol);
