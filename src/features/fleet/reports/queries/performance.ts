/*
 * Builds the queries behind the performance charts from lists of column names. Two builders cover
 * the two table layouts, and both leave each sum under its bare column name, which is the name the
 * share builders read from the row. BACKHOE_MODES ties the sides together: its names form the
 * columns here and its labels the slices there, so a renamed mode must change in both uses at
 * once.
 */
import type { QueryTemplate } from '@/features/services/dashboardQuery/types';

/**
 * Milliseconds in an hour: a sum of 12,600,000 comes back as 3.5.
 */
const HOUR = 3_600_000;

/**
 * These words are the beginnings of column names, so their spelling counts. Eighteen gears with
 * two columns each make 36 sums in GEAR_TIME_QUERY.
 */
const ORDINALS = [
  'first',
  'second',
  'third',
  'fourth',
  'fifth',
  'sixth',
  'seventh',
  'eighth',
  'ninth',
  'tenth',
  'eleventh',
  'twelfth',
  'thirteenth',
  'fourteenth',
  'fifteenth',
  'sixteenth',
  'seventeenth',
  'eighteenth',
];

/** In the order of the table's columns. */
const MODE_COLUMNS = [
  'total',
  'mode_idle',
  'mode_loader',
  'mode_transit',
  'mode_backhoe_eco',
  'mode_backhoe_power',
];

/** The operating modes of a backhoe loader, in the order in which they are shown. */
export const BACKHOE_MODES = [
  { name: 'idle', label: 'Idle', color: '#490a3d' },
  { name: 'transit', label: 'Transit', color: '#bd1550' },
  { name: 'backhoe_eco', label: 'Backhoe Eco', color: '#e97f02' },
  { name: 'backhoe_power', label: 'Backhoe Power', color: '#f8ca00' },
  { name: 'loader', label: 'Loader', color: '#8a9b0f' },
] as const;

/**
 * Computed keys let the caller spread both conditions into the same filter object as its time
 * condition.
 */
const ofVehicle = (table: string) => ({
  [`${table}.account_id`]: '<currentAccountId>',
  [`${table}.vehicle_id`]: '<currentVehicleId>',
});

/** A column whose name ends in "_dur" holds milliseconds, and is wanted in hours. */
const sumOf = (column: string) => ({ sum: true, as: column, ...(column.endsWith('_dur') && { div: HOUR }) });

/** Of a table that keeps its figures inside the column "data". */
const sumsInData = (table: string, columns: string[]): QueryTemplate => ({
  filter: [{ [`${table}.time`]: '<timeRange>', ...ofVehicle(table) }],
  select: { [`${table}.data`]: Object.fromEntries(columns.map((column) => [column, sumOf(column)])) },
});

/**
 * Here every figure is a column of its own and time is filtered by the shared `timestamp`, not by
 * the table's. The vehicle is named twice, once for the table and once for the `vehicle.id` that
 * groups the sums.
 */
const sumsOfSeries = (table: string, columns: string[]): QueryTemplate => ({
  category: 'timeseries',
  report: 'default',
  filter: [{ timestamp: '<timeRange>', ...ofVehicle(table), 'vehicle.id': '<currentVehicleId>' }],
  select: {
    'vehicle.id': { value: true, as: 'vehicle_id' },
    ...Object.fromEntries(columns.map((column) => [`${table}.${column}`, sumOf(column)])),
  },
  group_by: ['vehicle.id'],
});

/**
 * These names end in "_duration", not "_dur", so sumOf leaves them undivided. The pie is not
 * affected, since a share is the same in any unit.
 */
export const GEAR_TIME_QUERY = sumsInData(
  'gear_utilization',
  ORDINALS.flatMap((gear) => [`${gear}_gear_block_count`, `${gear}_gear_duration`]),
);

/**
 * The table's name goes into the selected key only; the row has first_gear_count and its siblings,
 * as getStandstillShares expects.
 */
export const STANDSTILL_QUERY = sumsOfSeries('gear_eval_standstill', [
  'first_gear_count',
  'second_gear_count',
  'third_or_higher_gear_count',
]);

/**
 * "ptr" columns also end in "_duration" and stay in the unit of the table.
 */
export const PEAK_TORQUE_QUERY = sumsOfSeries('peak_torque_rpm', [
  'below_ptr_duration',
  'between_ptr_duration',
  'above_ptr_duration',
]);

/**
 * Crosses the six mode columns with the endings: 'fc' and 'dur' together select twelve sums, from
 * total_fc and total_dur onwards. The totals are needed as divisors for the shares.
 */
const modeSums = (...endings: ('fc' | 'dur')[]) =>
  sumsInData(
    'bhl_fc',
    MODE_COLUMNS.flatMap((mode) => endings.map((ending) => `${mode}_${ending}`)),
  );

/**
 * Both pies share getModeShares, which is told by its ending which of these two rows it has.
 */
export const MODE_HOURS_QUERY = modeSums('dur');
export const MODE_FUEL_QUERY = modeSums('fc');

/** One quotient for each mode, named by the mode and the ending. */
const quotients = (ending: string, paramsOf: (mode: string) => string[]) =>
  BACKHOE_MODES.map(({ name }) => ({
    property: { name: `${name}_${ending}`, compute_type: 'div', round: 2, params: paramsOf(`mode_${name}`) },
  }));

/**
 * The params name sums selected by modeSums, so both endings must be asked for. Fuel of 12 over 4
 * hours gives an lph of 3. The two "_per" series are plain quotients, not percents: 20 of a total
 * of 200 is 0.1.
 */
export const MODE_EFFICIENCY_QUERY: QueryTemplate = {
  ...modeSums('fc', 'dur'),
  series: {
    ignore_non_series_props: false,
    series_info: [
      ...quotients('lph', (mode) => [`${mode}_fc`, `${mode}_dur`]),
      ...quotients('fc_per', (mode) => [`${mode}_fc`, 'total_fc']),
      ...quotients('dur_per', (mode) => [`${mode}_dur`, 'total_dur']),
    ],
  },
};
