import { useSpecValue, useVehicleValue } from '@/core/store/selectors';
import { stringFormat } from '@/core/units/displayFormatter';
import { useUnits } from '@/core/units/UnitsProvider';
import { getLevelColor } from '@/features/monitoring/fuel/getLevelColor';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ADBLUE_COLOR, measureAdBlue } from '../adBlueTank';

/** The latest reading of a vehicle's AdBlue tank; nothing for a vehicle that tells none. What is unknown is absent. */
export function useAdBlueTank(vehicleId: string | undefined) {
  const { colors } = useAppTheme();
  const { Fuel } = useUnits();
  const isAdBlue = useVehicleValue('is_adblue', vehicleId);
  const reading = useVehicleValue('ad_blue', vehicleId);
  const spec = useSpecValue({ vehicleId }, null);
  if (!isAdBlue || !reading || Object.keys(reading).length === 0) return undefined;

  const { percent, capacity } = measureAdBlue(reading, spec);
  const show = (litres: number | undefined) =>
    typeof litres === 'number' && Number.isFinite(litres)
      ? Fuel(litres, { stringFormat, decimalPlaces: litres < 1 ? 1 : 0 })
      : undefined;
  return {
    percent: Number.isFinite(percent) ? percent : undefined,
    color: getLevelColor(percent / 100, { high: ADBLUE_COLOR, middle: colors.minor, low: colors.danger }),
    levelText: show(reading.lvl),
    capacityText: show(capacity),
    time: reading.t,
  };
}
