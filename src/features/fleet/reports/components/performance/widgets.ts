import {
  asPie,
  getGearShares,
  getModeShares,
  getPeakTorqueShares,
  getStandstillShares,
  type Share,
} from '@/features/fleet/reports/pieShares';
import * as queries from '@/features/fleet/reports/queries/performance';
import type { QueryRow } from '@/features/services/dashboardQuery/types';
import type { WidgetConfig } from '@/features/shared/widgets/types';
import type { Translate } from '@/i18n/createI18n';

export type PieWidget = WidgetConfig<QueryRow, Share> & { widgetId: string };

const OF_VEHICLE = {
  entity: 'VEHICLE',
  globalFilters: ['currentAccountId', 'accountId', 'vehicleId', 'startTime', 'endTime', 'currentVehicleId'],
};

const PIE = { ...OF_VEHICLE, chartType: 'pie', percentEnabled: true } as const;

export const GEAR_UTILIZATION: PieWidget = {
  ...PIE,
  widgetId: 'vehicle-performance/gear-utilization',
  title: 'Gear Utilization',
  subtitle: 'ratio based on time spent in each gear',
  query: queries.GEAR_TIME_QUERY,
  dataProcessStrategy: asPie(getGearShares),
};

export const GEAR_STANDSTILL: PieWidget = {
  ...PIE,
  widgetId: 'vehicle-performance/gear-standstill',
  title: 'Distribution of Gears Used During Motion From Standstill',
  subtitle: 'ratio for gears during motion from standstill',
  query: queries.STANDSTILL_QUERY,
  dataProcessStrategy: asPie(getStandstillShares),
};

export function getPeakTorqueConfig(
  range: readonly (string | number)[] | undefined,
  t: Translate,
): PieWidget {
  const [range0, range1] = range ?? [];
  return {
    ...PIE,
    widgetId: 'vehicle-performance/gear-peak-torque',
    title: 'Aggregate Engine Speed Distribution Over Time',
    subtitle: range0 && range1 ? t('minMaxRangeText', { range0, range1 }) : '',
    subtitleBold: true,
    // Inside the range, above it, below it.
    chartProps: { colors: ['#65ae6c', '#cd7878', '#ece169'] },
    query: queries.PEAK_TORQUE_QUERY,
    dataProcessStrategy: asPie((row) => getPeakTorqueShares(row, t)),
  };
}

export const MODE_HOURS: PieWidget = {
  ...PIE,
  widgetId: 'vehicle-performance/sillant-engine-hours-ratio',
  title: 'Ratio Of Engine Hours In Each Mode',
  query: queries.MODE_HOURS_QUERY,
  dataProcessStrategy: asPie((row) => getModeShares(row, 'dur')),
};

export const MODE_FUEL: PieWidget = {
  ...PIE,
  widgetId: 'vehicle-performance/sillant-fuel-consumed-ratio',
  title: 'Ratio Of Fuel Consumed In Each Mode',
  query: queries.MODE_FUEL_QUERY,
  dataProcessStrategy: asPie((row) => getModeShares(row, 'fc')),
};

export const MODE_EFFICIENCY = {
  ...OF_VEHICLE,
  widgetId: 'vehicle-performance/bhl-fuel-efficiency',
  title: 'Mode Wise Fuel Efficiency',
  chartType: 'custom',
  query: queries.MODE_EFFICIENCY_QUERY,
} satisfies WidgetConfig;
