import { roundAsWritten } from '@/core/format/numbers';
import type { QueryRow } from '@/features/services/dashboardQuery/types';
import type { ChartData } from '@/ui/charts/chartData';
import { BACKHOE_MODES } from './queries/performance';
import type { Formatter } from './types';

export const roundValue = (value: unknown) =>
  Number.isFinite(Number(value)) ? roundAsWritten(Number(value), 1) : 0;

/** The modes stand at 1 to 5. */
export const getChartXAxis = () => ['', ...BACKHOE_MODES.map(({ label }) => label), ''];

/** A bar is as high as the back end says; only its marker is in the account's unit. */
export const getModeChartData = (
  row: QueryRow,
  getMileage: Formatter['getMileage'],
): { barData: ChartData } => ({
  barData: {
    dataSets: BACKHOE_MODES.map(({ name, label, color }, index) => {
      const rate = row[`${name}_lph`];
      return {
        label,
        values: [{ x: index + 1, y: Number(rate) || 0, marker: getMileage(rate) }],
        config: { color },
      };
    }),
  },
});
