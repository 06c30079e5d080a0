import { roundAsWritten } from '@/core/format/numbers';
import type { Converters } from '@/core/units/converters';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import type { QueryRow } from '@/features/services/dashboardQuery/types';
import type { ChartData } from '@/ui/charts/chartData';
import { BACKHOE_MODES } from './queries/performance';

export const roundValue = (value: unknown) =>
  Number.isFinite(Number(value)) ? roundAsWritten(Number(value), 1) : 0;

/** What a mode burnt, or burns in an hour, in the account's unit: the back end tells every account litres. */
export const volumeOf = (litres: unknown, Fuel: Converters['Fuel']) =>
  Fuel(Number(litres) || 0, { decimalPlaces: null });

/** The modes stand at 1 to 5. */
export const getChartXAxis = () => ['', ...BACKHOE_MODES.map(({ label }) => label), ''];

export const getModeChartData = (
  row: QueryRow,
  getMileage: VehicleFuel['getMileage'],
  Fuel: Converters['Fuel'],
): { barData: ChartData } => ({
  barData: {
    dataSets: BACKHOE_MODES.map(({ name, label, color }, index) => {
      const rate = row[`${name}_lph`];
      return {
        label,
        values: [{ x: index + 1, y: volumeOf(rate, Fuel), marker: getMileage(rate) }],
        config: { color },
      };
    }),
  },
});
