import { useUnits } from '@/core/units/UnitsProvider';
import { useTranslation } from '@/i18n';
import { ENGINE_HOUR_THRESHOLD, REGEN_DURATION, REGEN_TRIGGER_SPEED } from '../advice';

/** Gives the function that translates a piece of advice and fills in its figures. */
export function useAdviceText() {
  const { t } = useTranslation();
  const speedUnit = useUnits().Speed.unit.symbol;
  return (key: string) =>
    t(key, {
      speed: REGEN_TRIGGER_SPEED,
      speedUnit,
      duration: REGEN_DURATION,
      engineHourThreshold: ENGINE_HOUR_THRESHOLD,
    }).trim();
}
