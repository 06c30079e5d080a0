/*
 * Describes the comparison's table as data: which sections exist, which rows they have, and how
 * each value is labelled, converted and drawn. There is one list for trucks and buses and one for
 * construction machines, and both share some rows and whole sections. A section names the result
 * in the store, a row the entry in a vehicle's parsed record, and a subsection the field inside a
 * breakdown. These keys have to match what the parsers return, since nothing but the text links
 * them.
 */
import { defaultConfig } from '@/core/units/tables';
import type { GlyphName } from '@/ui/icons/AppIcon';
import { COMPARISON_CHART_COLORS } from '@/ui/theme/colors';
import type { ResultName } from './types';

/** One part of an entry that is a breakdown. */
export interface ComparisonSubSection {
  /** In lower case the translation key of its label. */
  title: string;
  /**
   * The field inside the breakdown, such as `uphill` within the entry `terrain`.
   */
  key: string;
  /** A number is a place in `VCGearPalette`. */
  color: string | number;
}

/**
 * Names instead of functions keep the tables plain data; the code that renders a row has to find
 * the formatter by its name.
 */
export type FormatterName =
  'getMileage' | 'getFuel' | 'getVolume' | 'getDistance' | 'getSpeed' | 'getHoursString';

/** One row of a section. */
export interface ComparisonItem {
  /** In lower case the translation key of its label. */
  title: string;
  /** The entry of a vehicle's parsed record that it shows. */
  key: string;
  /** What stands above the value. "column" draws nothing, and "getFromValue" the glyph that fits the entry. */
  icon: GlyphName | 'speedometer' | 'pie' | 'halfpie' | 'column' | 'getFromValue' | '';
  /** Behind the value, where no formatter brings its own. */
  defaultUnit: string;
  /** With "overrideUnitConverter" the entry shows as it is. */
  unitConverter: FormatterName | 'overrideUnitConverter' | '';
  /**
   * Present only where the entry is an object of parts and not a single value.
   */
  subSections?: readonly ComparisonSubSection[];
  /** For the placeholders of the label. */
  translation?: { n?: number; unit?: keyof typeof LABEL_UNITS };
  /**
   * One of the three general names in the size table below.
   */
  iconSizes?: 'small' | 'medium' | 'large';
  /** Percent of the pie's radius. */
  pieHoleRadius?: number;
  /** A second entry, shown in brackets behind the value. */
  concatKey?: string;
  /**
   * The unit for the entry under `concatKey`, which is separate from `defaultUnit`.
   */
  concatKeyDefaultUnit?: string;
}

/**
 * The two keys are used one after the other: `route.data` leads to the records and `terrain` to
 * the entry in each. The type ties the first key to a known result name, while a row's key is any
 * string and isn't checked.
 */
export interface ComparisonSection {
  /** Shown as written. */
  title: string;
  /** Where the comparison's state has the vehicles' records. */
  parentKey: `${ResultName}.data`;
  data: readonly ComparisonItem[];
}

/** Nothing converts the figures per work mode, so their labels name the metric units in every account. */
export const LABEL_UNITS = {
  CE_Mileage: defaultConfig.mileage_KVQ.unit.symbol,
  Fuel: defaultConfig.fuel.unit.symbol,
  Engine_Hours: defaultConfig.engine_hours.unit.symbol,
};

/**
 * Zero is not among them, so a figure of 0 counts as a value and not as a gap.
 */
export const NULL_EMPTY_STRING_LIST: readonly unknown[] = ['', null, undefined];

/**
 * Typed as plain strings so that any icon name can be looked up with `includes`; `column` is a
 * chart too, but not a pie.
 */
export const pieChartList: readonly string[] = ['pie', 'halfpie'];

/** By an item's name for a size, or by glyph. */
export const iconSizes: Readonly<Record<string, number> & { large: number }> = {
  small: 20,
  medium: 30,
  large: 40,
  device_connected: 25,
  speed: 30,
  parked: 30,
  stoppage1: 30,
  vehicle_move: 30,
  off_toggle: 20,
  on_toggle: 20,
};

/**
 * The label can differ from the value: `inactive` reads as "Safe Custody". The constant assertion
 * keeps the exact texts as types.
 */
export const STATUS_OPTIONS = [
  { value: 'active', label: 'Active' },
  { value: 'due', label: 'Due' },
  { value: 'overdue', label: 'Overdue' },
  { value: 'ready', label: 'Ready' },
  { value: 'yet_to_start', label: 'Yet To Start' },
  { value: 'inactive', label: 'Safe Custody' },
  { value: 'suspended', label: 'Suspended' },
] as const;

/**
 * Numeric colours are positions in this list, counted from 0. Putting a colour in front would
 * shift those of all gears and work modes, so new ones belong at the end.
 */
const VCGearPalette: readonly string[] = [...COMPARISON_CHART_COLORS.GEAR_UTILIZATION, '#3fb8af', '#7fc7af'];

/**
 * A text is taken as the colour itself, while a number is looked up. A position past the end gives
 * grey, so a gear without a colour of its own can still be drawn.
 */
export const colorOf = ({ color }: ComparisonSubSection): string =>
  typeof color === 'number' ? (VCGearPalette[color] ?? 'grey') : color;

/**
 * Splitting on any run of white space makes the line break inside the text one more separator.
 * "First" at index 0 becomes the title "First Gear", the key `first_gear_duration` and colour 0.
 * The order matters beyond the display: the gear parser takes the index as the gear's number less
 * one when it cuts off at the gear count.
 */
const GEARS = `First Second Third Fourth Fifth Sixth Seventh Eighth Ninth Tenth Eleventh Twelfth Thirteenth
  Fourteenth Fifteenth Sixteenth Seventeenth Eighteenth`
  .split(/\s+/)
  .map((ordinal, index) => ({
    title: `${ordinal} Gear`,
    key: `${ordinal.toLowerCase()}_gear_duration`,
    color: index,
  }));

/** The back end's fields for the time in each gear, and ours for its share. */
export const GEAR_NAME_LIST: readonly string[] = GEARS.map(({ key }) => key);

/**
 * The keys are those that `getSmartModes` returns, each a share of the three modes' joint time.
 */
const DRIVING_MODES = [
  { title: 'Light Mode', key: 'lightMode', color: '#4CC6AF' },
  { title: 'Heavy Mode', key: 'heavyMode', color: '#FFB74D' },
  { title: 'Turbo Mode', key: 'turboMode', color: '#FF8A65' },
];

/**
 * The route parser gives these as shares of the tracked distance, not of the sum of the three.
 */
const TERRAINS = [
  { title: 'Flat', key: 'flat', color: '#4CC6AF' },
  { title: 'Uphill', key: 'uphill', color: '#FFB74D' },
  { title: 'Downhill', key: 'downhill', color: '#FF8A65' },
];

/**
 * The spelling `hardBreaking` is also that of the parsed record, so it can only be changed on both
 * sides together.
 */
const INCIDENTS = [
  { title: 'Free Running', key: 'freeRunning', color: '#5E83A7' },
  { title: 'Over Speeding', key: 'overSpeeding', color: '#71CAD2' },
  { title: 'Hard Braking', key: 'hardBreaking', color: '#E8DF70' },
  { title: 'Harsh Acceleration', key: 'harshAcceleration', color: '#DEBB6E' },
  { title: 'Idling', key: 'idling', color: '#B87677' },
];

const HEALTH_BANDS = [
  { title: 'Major OR Critical Health', key: 'major', color: '#DB4343' },
  { title: 'Minor OR Good Health', key: 'minor', color: '#71CAD2' },
];

/**
 * `inside` is what the gear parser makes of `btw_dur_time`; the other two come from the fields
 * above and below the range.
 */
const TORQUE_BANDS = [
  { title: 'Inside', key: 'inside', color: '#7FAB6F' },
  { title: 'Above', key: 'above', color: '#B87677' },
  { title: 'Below', key: 'below', color: '#E8DF70' },
];

/**
 * Used by the breakdowns of efficiency, fuel and engine hours alike, so a mode keeps its colour in
 * all three. The numbers borrow the first five gear colours.
 */
const WORK_MODES = [
  { title: 'Idle', key: 'idle', color: 0 },
  { title: 'Transit', key: 'transit', color: 1 },
  { title: 'Backhoe Eco', key: 'backhoeEco', color: 2 },
  { title: 'Backhoe Power', key: 'backhoePower', color: 3 },
  { title: 'Loader', key: 'loader', color: 4 },
];

/**
 * All that a row may set besides the three arguments that `item` requires.
 */
type Look = Partial<Omit<ComparisonItem, 'title' | 'key' | 'icon'>>;

/**
 * The empty defaults come before the spread, so whatever a look sets wins over them.
 */
const item = (title: string, key: string, icon: ComparisonItem['icon'], look: Look): ComparisonItem => ({
  title,
  key,
  icon,
  defaultUnit: '',
  unitConverter: '',
  ...look,
});

const PERCENT: Look = { defaultUnit: '%' };
/**
 * For entries that the parsers deliver as finished text, such as "1 Hr 1 Min" or "Moving".
 */
const AS_IT_IS: Look = { unitConverter: 'overrideUnitConverter' };
const FUEL: Look = { unitConverter: 'getFuel', defaultUnit: defaultConfig.fuel.unit.symbol };
const DISTANCE: Look = { unitConverter: 'getDistance', defaultUnit: defaultConfig.distance.unit.symbol };
/**
 * The 100 only fills the placeholder in the label. The parser has done the scaling already, so the
 * two must agree: 10 minutes in 50 engine hours arrive as 20.
 */
const MINUTES_PER_100_HOURS: Look = { defaultUnit: 'Min', translation: { n: 100 } };
/**
 * Here too the value arrives scaled: 3 events in 10 km come as 300.
 */
const COUNT_PER_1000_KM: Look = { translation: { n: 1000 } };
const sharesOf = (subSections: ComparisonSubSection[]): Look => ({ ...PERCENT, subSections });
/**
 * Sets no unit behind the value, because the label already names it through its placeholder.
 */
const perMode = (unit: keyof typeof LABEL_UNITS): Look => ({
  translation: { unit },
  subSections: WORK_MODES,
});

/**
 * The rows named here stand in both lists. The machines' list spreads this one into a copy to add
 * a unit, which leaves the trucks' row as it is.
 */
const FUEL_EFFICIENCY = item('Fuel Efficiency', 'fe', 'rupee_drop', { unitConverter: 'getMileage' });
const FUEL_CONSUMED = item('Fuel Consumed', 'fuelConsumed', 'fuel_pump', FUEL);
const ENGINE_HOURS = item('Engine Running Hours', 'engineRunningHours', '', {
  unitConverter: 'getHoursString',
});
const TOTAL_DISTANCE = item('Total Distance', 'totalDistance', 'total_distance', DISTANCE);
/**
 * The amount and its percentage of the fuel are two entries of the usage record, shown as one row.
 */
const ADBLUE_CONSUMED = item('Adblue Consumed', 'adblueConsumed', 'adblue_tank', {
  ...FUEL,
  // A fluid in gas vehicles too, whose fuel is weighed.
  unitConverter: 'getVolume',
  concatKey: 'adblueConsumedPercentage',
  concatKeyDefaultUnit: '%',
});

/**
 * Both lists hold this same object, so a change to a row reaches trucks and machines alike.
 */
const VEHICLE_HEALTH: ComparisonSection = {
  title: 'Vehicle Health',
  parentKey: 'vehicleHealth.data',
  data: [
    item('Current Odometer', 'currentOdometer', 'odo_number', DISTANCE),
    item('Vehicle Age', 'vehicleAge', '', AS_IT_IS),
    item('% Engine Hr operated in health condition', 'healthCondition', 'pie', sharesOf(HEALTH_BANDS)),
  ],
};

/**
 * Every row shows ready-made text. For the first two, that text also decides the glyph, so a new
 * wording needs a matching picture.
 */
const CURRENT_STATE: ComparisonSection = {
  title: 'Current State',
  parentKey: 'currentStatus.data',
  data: [
    item('Device', 'device', 'getFromValue', AS_IT_IS),
    item('Movement', 'movement', 'getFromValue', AS_IT_IS),
    item('Health', 'health', '', AS_IT_IS),
    item('Subscription', 'subscription', '', AS_IT_IS),
  ],
};

/** For trucks and buses. */
export const SECTION_HEADER_LIST: readonly ComparisonSection[] = [
  {
    title: 'Summary',
    parentKey: 'summary.data',
    data: [
      FUEL_EFFICIENCY,
      item('Drevant Modes', 'smartModes', 'pie', sharesOf(DRIVING_MODES)),
      item('Above Peak Torque Range', 'abovePeakTorque', '', PERCENT),
      item('Engine Load', 'engineLoad', 'engine_icon', PERCENT),
      item('Last Gear Utilisation', 'lastGearUtilisation', '', PERCENT),
      item('Last N Gear Utilisation', 'lastTwoGearUtilisation', '', { ...PERCENT, translation: { n: 2 } }),
      item('Fuel Idling', 'fuelIdling', 'idling', { ...FUEL, iconSizes: 'medium' }),
      item('Fuel Theft', 'fuelTheft', 'fuel_theft', { ...FUEL, iconSizes: 'small' }),
    ],
  },
  {
    title: 'Route',
    parentKey: 'route.data',
    data: [
      item('Terrain', 'terrain', 'pie', sharesOf(TERRAINS)),
      item('Uphill Slope', 'uphillSlope', 'vehicle_upward', PERCENT),
    ],
  },
  {
    title: 'Vehicle Usage',
    parentKey: 'vehicleUsage.data',
    data: [
      ENGINE_HOURS,
      TOTAL_DISTANCE,
      FUEL_CONSUMED,
      ADBLUE_CONSUMED,
      item('Avg Speed', 'averageSpeed', 'speedometer', { unitConverter: 'getSpeed' }),
    ],
  },
  {
    title: 'Driving Behavior',
    parentKey: 'drivingBehavior.data',
    data: [
      item('Stoppages', 'stoppages', 'stoppage', AS_IT_IS),
      item('Idling Hr per Engine Hr', 'idling', 'idling', { ...PERCENT, iconSizes: 'medium' }),
      item('Freerunning Min per N Engine Hr', 'freeRunning', 'freerunning', MINUTES_PER_100_HOURS),
      item('Over Speeding Min per N Engine Hr', 'overSpeeding', 'overspeeding', MINUTES_PER_100_HOURS),
      item('Hard Braking Count per N Km', 'hardBreaking', 'hard-braking', COUNT_PER_1000_KM),
      item('Harsh Acceleration Count per N Km', 'harshAcceleration', 'harsh_acceleration', COUNT_PER_1000_KM),
      item('Incidents Counts', 'incidents', 'pie', sharesOf(INCIDENTS)),
    ],
  },
  VEHICLE_HEALTH,
  {
    title: 'Gear Utilization',
    parentKey: 'gearUtilization.data',
    data: [
      item('Above Peak Torque Range', 'abovePeakTorque', 'pie', {
        ...sharesOf(TORQUE_BANDS),
        pieHoleRadius: 0,
      }),
      item('Gear Utilization', 'gearUtilization', 'pie', sharesOf(GEARS)),
    ],
  },
  CURRENT_STATE,
];

/** For construction machines, which have work modes in place of gears and roads. */
export const VOZ_SECTION_HEADER_LIST: readonly ComparisonSection[] = [
  {
    title: 'Summary',
    parentKey: 'summary.data',
    data: [
      { ...FUEL_EFFICIENCY, defaultUnit: defaultConfig.mileage_KVQ.unit.symbol },
      item('Fuel Efficiency UNIT Per Mode', 'fePerModes', 'column', perMode('CE_Mileage')),
      FUEL_CONSUMED,
      item('Fuel Consumed UNIT Per Mode', 'fuelConsumedPerModes', 'pie', perMode('Fuel')),
    ],
  },
  {
    title: 'Vehicle Usage',
    parentKey: 'vehicleUsage.data',
    data: [
      ENGINE_HOURS,
      ADBLUE_CONSUMED,
      item('Engine Hours UNIT Per Mode', 'engineHoursPerModes', 'pie', perMode('Engine_Hours')),
      TOTAL_DISTANCE,
    ],
  },
  VEHICLE_HEALTH,
  CURRENT_STATE,
];
