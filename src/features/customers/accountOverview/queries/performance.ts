/*
 * Holds the queries of the performance cards and the arithmetic done on their answers. Small
 * constants for filters and columns are combined into configs, and placeholders in the filters
 * stand in for account, period and specification. The measure picks the columns, the widget ids,
 * the direction of a ranking and what counts as above average. For the energy measure the back end
 * sends sums, and the caller's complete function turns them into a mileage before rows are ranked
 * or averaged.
 */
import type { WidgetConfig } from '@/features/shared/widgets/types';
import { ACCOUNT_AND_PERIOD, type AccountId, toLocalFilters } from './scope';

/**
 * Figures may come as text, so the calculations pass them through Number first.
 */
type Figure = number | string | null;

export interface VehicleMileage {
  vehicle_id?: string | null;
  spec_id?: string | null;
  tag?: string | null;
  /** As its account measures it. */
  mileage?: Figure;
  /**
   * Holds the energy under the electric measure, whose column gets the same alias.
   */
  fuel_used?: Figure;
  distance?: Figure;
  /** Percent of the battery. */
  charge_used?: Figure;
}

/** What an account compares its vehicles by: distance by fuel, or fuel by engine hour, or energy by distance. */
export type Measure = 'mileage' | 'fuelRate' | 'energy';

/**
 * More distance by fuel is better, whereas less fuel by hour or less energy by distance is.
 */
const isLessBetter = (measure: Measure) => measure !== 'mileage';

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

/**
 * Exported since the selectors read the list's answer by this id.
 */
export const specWidgetId = 'dashboard/specs-list';

const FLEET_STATISTICS = { category: 'utilization', report: 'fleet_statistics_summary' };
const OF_ACCOUNT = { 'vehicle.accounts_with_access': '<currentAccountId>' };
const OF_SPEC = { 'spec.id': '<specId>' };
const TRIPS_IN_PERIOD = { 'trip.start_time': '<timeRange>', 'trip.duration': { gt: 0 } };
const TAG = { 'vehicle.tag': { value: true, as: 'tag' } };
const BY_VEHICLE = { ...FLEET_STATISTICS, group_by: ['vehicle.id'] };
const LIST_LENGTH = 5;
const VEHICLE = {
  'vehicle.id': { value: true, as: 'vehicle_id' },
  'vehicle.spec_id': { value: true, as: 'spec_id' },
  ...TAG,
};
/**
 * A sum of 12500 comes back as 12.5.
 */
const DISTANCE = { 'trip.distance': { sum: true, as: 'distance', div: 1000 } };
const FUEL = { 'trip.fuel': { sum: true, as: 'fuel_used', round: 1 } };
/**
 * Not rounded here, unlike the fuel, as the efficiency is worked out from these sums.
 */
const ENERGY = {
  'trip.calibrated_kwh_consumed': { sum: true, as: 'fuel_used' },
  'trip.calibrated_charge_consumed': { sum: true, as: 'charge_used' },
};
/** No column has the efficiency of electric vehicles: the app works it out. */
const EFFICIENCY_COLUMNS = { mileage: 'trip.mileage', fuelRate: 'trip.mileage_lph' };

/** A widget keeps its first query for the app's run, so each measure has widgets of its own. */
const widgetIdFor = (measure: Measure, id: string) => (measure === 'mileage' ? id : `${id}-${measure}`);

/** Five rows inside a page that scrolls. */
const shortList = (currentAccountId: AccountId) =>
  ({
    chartType: 'component-list',
    normalizingKey: 'tag',
    globalFilters: [...ACCOUNT_AND_PERIOD, 'specId'],
    localFilters: toLocalFilters({ currentAccountId }),
    widgetOptions: { disablePagination: true },
    styles: { backgroundColor: 'white' },
  }) as const;

interface MileageList {
  bestMileage?: boolean;
  leastMileage?: boolean;
  measure?: Measure;
  /** Works out what the back end doesn't tell. */
  complete?: (row: VehicleMileage) => VehicleMileage;
}

export function getMileageVehiclesConfig(
  accountId: AccountId,
  { bestMileage = false, measure = 'mileage', complete = (row) => row }: MileageList = { leastMileage: true },
): WidgetConfig<VehicleMileage> {
  // 1 sorts upwards, -1 downwards. Best by mileage: true === false gives -1, highest first. Best
  // by energy: true === true gives 1, lowest first. The least lists turn both round.
  const order = bestMileage === isLessBetter(measure) ? 1 : -1;
  // The mileage is worked out first, as the filter and the sort read it. The filter drops null, 0,
  // unreadable figures and vehicles without a plate. Since map returns a new array, the sort
  // leaves the answer's own rows in their order.
  const rank = (rows: readonly VehicleMileage[]) =>
    rows
      .map(complete)
      .filter(({ mileage, tag }) => Number(mileage) && tag)
      .sort((one, other) => order * (Number(one.mileage) - Number(other.mileage)))
      .slice(0, LIST_LENGTH);
  // The energy query has neither order nor limit: the back end can't sort by a figure it doesn't
  // have, so a limited answer might miss the vehicles that belong in the list.
  return {
    ...shortList(accountId),
    widgetId: widgetIdFor(measure, `dashboard/${bestMileage ? 'best' : 'least'}-mileage-vehicles`),
    dataProcessStrategy: (data) => (data.output?.length ? { ...data, output: rank(data.output) } : data),
    query: {
      ...BY_VEHICLE,
      filter: [TRIPS_IN_PERIOD, OF_ACCOUNT, OF_SPEC],
      ...(measure === 'energy'
        ? { select: { ...VEHICLE, ...ENERGY, ...DISTANCE } }
        : {
            select: {
              [EFFICIENCY_COLUMNS[measure]]: { value: true, as: 'mileage', round: 2 },
              ...VEHICLE,
              ...FUEL,
              ...DISTANCE,
            },
            order_by: { mileage: order },
            limit: LIST_LENGTH,
          }),
    },
  };
}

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
  // The alias names the figure in select and in order_by, and it is the key by which a row is
  // recognised when drawn.
  const { time, column, as, order } = COMPARISONS[compareBy];
  return {
    ...shortList(accountId),
    widgetId: `dashboard/unutilized-${compareBy}-vehicle`,
    query: {
      ...BY_VEHICLE,
      limit: LIST_LENGTH,
      filter: [{ [time]: '<timeRange>' }, OF_ACCOUNT, OF_SPEC],
      select: { ...TAG, [column]: { sum: true, as } },
      order_by: { [as]: order },
      options: {},
    },
  };
}

/**
 * Grouping by vehicle gives one row for each, so the average weighs vehicles alike however far
 * they went. The energy columns come with spec_id, by which the battery's capacity is looked up.
 */
export const getAvgMileageConfig = (currentAccountId: AccountId, measure: Measure = 'mileage') => ({
  widgetId: widgetIdFor(measure, 'dashboard/avg-mileage-config'),
  chartType: 'custom' as const,
  globalFilters: ACCOUNT_AND_PERIOD,
  localFilters: toLocalFilters({ currentAccountId }),
  query: {
    filter: [OF_ACCOUNT, TRIPS_IN_PERIOD],
    select:
      measure === 'energy'
        ? { 'vehicle.spec_id': VEHICLE['vehicle.spec_id'], ...ENERGY, ...DISTANCE }
        : {
            'vehicle.id': { value: true, as: 'vid' },
            [EFFICIENCY_COLUMNS[measure]]: { value: true, as: 'mileage' },
          },
    group_by: ['vehicle.id'],
  },
});

/**
 * Vehicles without a mileage are left out: those that only stood, and electric ones in an account that burns fuel.
 * "Above" the average are those that do better.
 */
export function getAvgAndAboveValues(rows: readonly VehicleMileage[] = [], measure: Measure = 'mileage') {
  const lessIsBetter = isLessBetter(measure);
  // A missing mileage becomes 0 and goes out with the zeros. An unreadable text becomes NaN, which
  // is not 0 and stays, so the average is NaN too.
  const mileages = rows.map(({ mileage }) => Number(mileage ?? 0)).filter((mileage) => mileage !== 0);
  // Dividing by 1 when nothing is left gives 0 instead of NaN.
  const averageMileage = mileages.reduce((sum, mileage) => sum + mileage, 0) / (mileages.length || 1);
  // Strictly better: vehicles that equal the average aren't counted, so 10 and 10 give 0.
  const isAbove = (mileage: number) => (lessIsBetter ? mileage < averageMileage : mileage > averageMileage);
  return { averageMileage, aboveAverageCount: mileages.filter(isAbove).length };
}

/**
 * Grouping by the three selected columns lists a specification once, however many vehicles share
 * it.
 */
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

/**
 * A missing output stays undefined, so no count is made up for it.
 */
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
