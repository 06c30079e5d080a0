import { useUnits } from '@/core/units/UnitsProvider';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useTranslation } from '@/i18n';
import type { ChartSetting } from '../chartTexts';
import { useCountsHours } from './useCountsHours';

export function useChartSetting(): ChartSetting {
  const { t } = useTranslation();
  return { t, units: useUnits(), formatter: useUnitsWithDecimals(), countsHours: useCountsHours() };
}
