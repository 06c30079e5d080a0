import type { WidgetConfig, WidgetResult } from '@/features/shared/widgets/types';
import { ACCOUNT_AND_PERIOD, type AccountId, toLocalFilters } from './scope';

type Figure = number | string | null;

export interface VehicleMileage {
  tag?: string | null;
  mileage?: Figure;
  fuel_used?: Figure;
  distance?: Figure;
}

/** Has the one figure that its list compares by. */
export interface VehicleUse {
  tag?: string | null;
  distance?: Figure;
  /** Milliseconds. */
  stoppage_duration?: Figure;
}

export interface SpecInUse {
  specId: string;
  model: string;
  manufacturer?: string | null;
}

export type CompareBy = 'odo' | 'stoppage';

export const avgMileageId = 'dashboard/avg-mileage-config';
export const specWidgetId = 'dashboard/specs-list';

const FLEET_STATISTICS = { category: 'utilization', report: 'fleet_statistics_summary' };
const OF_ACCOUNT = { 'vehicle.accounts_with_access': '<currentAccountId>' };
const OF_SPEC = { 'spec.id': '<specId>' };
const TRIPS_IN_PERIOD = { 'trip.start_time': '<timeRange>', 'trip.duration': { gt: 0 } };
const TAG = { 'vehicle.tag': { value: true, as: 'tag' } };
const FIVE_VEHICLES = { ...FLEET_STATISTICS, limit: 5, group_by: ['vehicle.id'] };

/** Five rows inside a page that scrolls: the list neither scrolls nor pages. */
const shortList = (currentAccountId: AccountId) =>
  ({
    chartType: 'component-list',
    normalizingKey: 'tag',
    globalFilters: [...ACCOUNT_AND_PERIOD, 'specId'],
    localFilters: toLocalFilters({ currentAccountId }),
    widgetOptions: { disablePagination: true },
    listProps: { scrollEnabled: false },
    styles: { backgroundColor: 'white' },
  }) as const;

const withMileageOnly = (data: WidgetResult<VehicleMileage>) =>
  data.output?.length ? { ...data, output: data.output.filter(({ mileage, tag }) => mileage && tag) } : data;

export const getMileageVehiclesConfig = (
  accountId: AccountId,
  { bestMileage }: { bestMileage?: boolean; leastMileage?: boolean } = { leastMileage: true },
): WidgetConfig<VehicleMileage> => ({
  ...shortList(accountId),
  widgetId: `dashboard/${bestMileage ? 'best' : 'least'}-mileage-vehicles`,
  dataProcessStrategy: withMileageOnly,
  query: {
    ...FIVE_VEHICLES,
    filter: [TRIPS_IN_PERIOD, OF_ACCOUNT, OF_SPEC],
    select: {
      'trip.mileage': { value: true, as: 'mileage', round: 2 },
      ...TAG,
      'trip.fuel': { sum: true, as: 'fuel_used', round: 1 },
      'trip.distance': { sum: true, as: 'distance', div: 1000 },
    },
    order_by: { mileage: bestMileage ? -1 : 1 },
  },
});

const COMPARISONS = {
  odo: { time: 'trip.start_time', column: 'trip.odo_distance_km', as: 'distance', order: 1 },
  stoppage: {
    time: 'alert_stoppage.timestamp',
    column: 'alert_stoppage.duration',
    as: 'stoppage_duration',
    order: -1,
  },
};

export function getLeastUtilizedVehiclesConfig({
  compareBy,
  accountId,
}: {
  compareBy: CompareBy;
  accountId: AccountId;
}): WidgetConfig<VehicleUse> {
  const { time, column, as, order } = COMPARISONS[compareBy];
  return {
    ...shortList(accountId),
    widgetId: `dashboard/unutilized-${compareBy}-vehicle`,
    query: {
      ...FIVE_VEHICLES,
      filter: [{ [time]: '<timeRange>' }, OF_ACCOUNT, OF_SPEC],
      select: { ...TAG, [column]: { sum: true, as } },
      order_by: { [as]: order },
      options: {},
    },
  };
}

export const getAvgMileageConfig = (currentAccountId: AccountId): WidgetConfig => ({
  widgetId: avgMileageId,
  chartType: 'custom',
  globalFilters: ACCOUNT_AND_PERIOD,
  localFilters: toLocalFilters({ currentAccountId }),
  query: {
    filter: [OF_ACCOUNT, TRIPS_IN_PERIOD],
    select: { 'vehicle.id': { value: true, as: 'vid' }, 'trip.mileage': { value: true, as: 'mileage' } },
    group_by: ['vehicle.id'],
  },
});

/** A vehicle without a mileage counts in the divisor. */
export function getAvgAndAboveValues(rows: readonly VehicleMileage[] = []) {
  const mileages = rows.map(({ mileage }) => Number(mileage ?? 0));
  const averageMileage = mileages.reduce((sum, mileage) => sum + mileage, 0) / (mileages.length || 1);
  return { averageMileage, aboveAverageCount: mileages.filter((mileage) => mileage > averageMileage).length };
}

export const getSpecsListConfig = (currentAccountId: AccountId): WidgetConfig => ({
  widgetId: specWidgetId,
  chartType: 'custom',
  globalFilters: ['currentAccountId'],
  localFilters: toLocalFilters({ currentAccountId }),
  query: {
    filter: [{ ...OF_ACCOUNT, 'spec.model': { not_null: true } }],
    select: {
      'spec.model': { value: true, as: 'model' },
      'spec.manufacturer': { value: true, as: 'manufacturer' },
      'spec.id': { value: true, as: 'specId' },
    },
    group_by: ['spec.model', 'spec.manufacturer', 'spec.id'],
  },
});

export const getFuelTheftCountConfig = (currentAccountId: AccountId): WidgetConfig => ({
  widgetId: 'dashboard/fuel-theft-count',
  chartType: 'stat',
  title: 'Total Fuel Thefts',
  // A count may come as a text, and only the number 0 is shown as "--".
  dataProcessStrategy: (data) => ({
    ...data,
    output: data.output?.map(({ theftCount }) => ({ theftCount: Number(theftCount) })),
  }),
  globalFilters: ACCOUNT_AND_PERIOD,
  localFilters: toLocalFilters({ currentAccountId }),
  query: {
    ...FLEET_STATISTICS,
    filter: [{ 'alert_fuel_theft.timestamp': '<timeRange>' }, OF_ACCOUNT],
    select: { 'alert_fuel_theft.id': { count: true, as: 'theftCount' } },
    group_by: [],
    order_by: {},
  },
});
