/*
 * Shows the ideal, context and forecast ranges side by side in a single FlatTable row. All three
 * are worded by showRange with the same unit, and the latter two also take the colour of their
 * verdict's health.
 */
import type { Verdict } from '@/features/monitoring/health/batteryTemperature/readBatteryTemperature';
import { showRange } from '@/features/monitoring/health/batteryTemperature/texts';
import { useBatteryTemperature } from '@/features/monitoring/health/hooks/useBatteryTemperature';
import { Typography } from '@/ui/text/Typography';
import { getHealthScoreRole } from '@/ui/theme/healthScore';
import { FlatTable } from './FlatTable';

export function BctRangeTable() {
  const { context, forecast, idealRange, unit } = useBatteryTemperature();
  // A missing verdict still fills its cell: showRange and getHealthScoreRole then get undefined.
  const drawRange = (verdict?: Verdict) => (
    <Typography semiBold color={getHealthScoreRole(verdict?.health)}>
      {showRange(verdict?.range, unit)}
    </Typography>
  );
  return (
    <FlatTable
      rows={[{ name: 'ranges' }]}
      columns={[
        {
          title: 'BCT.ideal_range',
          flex: 1,
          draw: () => <Typography>{showRange(idealRange, unit)}</Typography>,
        },
        { title: 'BCT.context_range', flex: 1, draw: () => drawRange(context) },
        { title: 'BCT.forecast_range', flex: 1, draw: () => drawRange(forecast) },
      ]}
    />
  );
}
