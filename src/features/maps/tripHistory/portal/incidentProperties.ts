/*
 * Writes the short texts for incidents, such as duration, speed or amount, by a table with an
 * entry per type. An entry reads its figures through a `Read`, which hides whether they come from
 * one incident or are added up over several, so the same helpers serve both. `groupIncidents` puts
 * the texts on copies of the incidents, `getIncidentProp` gives those of one incident in the
 * account's units, and `getIncidentsPropByType` gives the sums in fixed units.
 */
import { sum } from 'd3-array';
import type { Converters } from '@/core/units/converters';
import { stringFormat } from '@/core/units/displayFormatter';
import type { Incident } from '@/features/data/positionHistory/types';

/** Seconds as "45 sec", "2 min 5 sec " with its blank, or "1 hr 1 min". */
export function getTime(seconds: number): string {
  if (seconds <= 60) return `${seconds} sec`;
  const minutes = Math.floor(seconds / 60);
  // Whole minutes are compared, so 3600 seconds still read "60 min 0 sec " and 3660 are the first
  // to read "1 hr 1 min". With hours the odd seconds are dropped.
  return minutes > 60
    ? `${Math.floor(minutes / 60)} hr ${minutes % 60} min`
    : `${minutes} min ${Math.floor(seconds % 60)} sec `;
}

/** Reads a figure: of one incident, or added up over several. */
type Read = (field: string) => number;
type Units = Pick<Converters, 'Fuel' | 'Distance' | 'Speed'>;

/**
 * Each part is optional. Without `one` or `summed` the matching getter falls back to a single
 * empty text, and without `fields` a grouped copy gains nothing.
 */
interface Properties {
  /** The type's own name unless given. */
  group?: string;
  /** What a grouped incident gets. */
  fields?: (read: Read) => Record<string, string>;
  one?: (read: Read, units: Units) => string[];
  summed?: (read: Read) => string[];
}

const seconds = (read: Read, field = 'duration') => getTime(read(field));
/**
 * Which of these two fits depends on type and field, not on the field's name: `duration` is in
 * milliseconds for speeding but in seconds for a stoppage. The wrong one is off by a factor of
 * 1000.
 */
const milliseconds = (read: Read, field = 'duration') => getTime(read(field) / 1000);
const speed = (read: Read) => `${read('speed')} km/hr`;
/**
 * The distance comes in metres: 2500 reads "2.5 km".
 */
const kilometres = (read: Read) => `${(read('distance') / 1000).toFixed(1)} km`;
const litres = (read: Read) => `${read('amount')} Lts`;
const idleTime = (read: Read) => seconds(read, 'idle_time');
/** A switch that is still on has no duration yet. */
const timeSwitchedOn = (read: Read) => getTime((read('duration') || Date.now() - read('start_time')) / 1000);

/**
 * Stands under two types, and the group name brings both into one list.
 */
const SPEEDING: Properties = {
  group: 'over_speed',
  fields: (read) => ({ duration_text: milliseconds(read), speed_text: speed(read) }),
  one: (read, { Speed }) => [milliseconds(read), Speed(read('speed'), { stringFormat })],
  summed: (read) => [milliseconds(read), speed(read)],
};
const IDLING: Properties = {
  group: 'idling',
  fields: (read) => ({ idle_time_text: idleTime(read) }),
  summed: (read) => [idleTime(read)],
};
/**
 * Names no group, so each type that uses it is listed under its own name.
 */
const LIQUID: Properties = {
  fields: (read) => ({ amount_text: litres(read) }),
  one: (read, { Fuel }) => [Fuel(read('amount'), { stringFormat })],
  summed: (read) => [litres(read)],
};

const PROPERTIES = new Map<unknown, Properties>(
  Object.entries<Properties>({
    over_speed: SPEEDING,
    speeding: SPEEDING,
    idling: { ...IDLING, one: IDLING.summed },
    ev_idling: IDLING,
    hard_brake: {},
    stoppage: {
      // The stop itself is in seconds, the engine times within it in milliseconds.
      fields: (read) => ({
        duration_text: seconds(read),
        engine_on_time_text: milliseconds(read, 'engine_on_time'),
        engine_off_time_text: milliseconds(read, 'engine_off_time'),
      }),
      one: (read) => [seconds(read)],
      summed: (read) => [seconds(read)],
    },
    freerun: {
      fields: (read) => ({ duration_text: seconds(read), distance_text: kilometres(read) }),
      one: (read, { Distance }) => [
        seconds(read),
        Distance(read('distance') / 1000, { stringFormat, decimalPlaces: 1 }),
      ],
      summed: (read) => [seconds(read), kilometres(read)],
    },
    fuel_bhara: LIQUID,
    fuel_chori: LIQUID,
    def_bhara: LIQUID,
    Def_chori: LIQUID,
    regen_inhibit_switch: {
      // There is no `summed` here: a switch that is still on is timed from its `start_time`, and
      // added start times would mean nothing.
      fields: (read) => ({ duration_text: timeSwitchedOn(read) }),
      one: (read) => [timeSwitchedOn(read)],
    },
    rmc_active: { one: (read) => [milliseconds(read)], summed: (read) => [milliseconds(read)] },
  }),
);

/**
 * A missing field reads 0, because d3's `sum` skips NaN. `timeSwitchedOn` counts on that to notice
 * a missing duration.
 */
const readerOf =
  (incidents: readonly Incident[]): Read =>
  (field) =>
    sum(incidents, (incident) => Number(incident[field]));

/** Copies with their texts, by group in the order of first occurrence; unknown types drop out. */
export function groupIncidents(incidents: readonly Incident[]): Record<string, Incident[]> {
  const groups: Record<string, Incident[]> = {};
  for (const incident of incidents) {
    const properties = PROPERTIES.get(incident.type);
    // An entry without any texts, like that of hard_brake, still passes and gets its group.
    if (!properties) continue;
    const { group = String(incident.type), fields } = properties;
    groups[group] ??= [];
    // The spread leaves the caller's incident untouched, and a field of the same name as a text is
    // overwritten.
    groups[group].push({ ...incident, ...fields?.(readerOf([incident])) });
  }
  return groups;
}

export const getIncidentProp = (incident: Incident, units: Units): string[] =>
  PROPERTIES.get(incident.type)?.one?.(readerOf([incident]), units) ?? [''];

/** The sums over incidents of one type; speeds are added up too. */
export const getIncidentsPropByType = (incidents: readonly Incident[]): string[] =>
  PROPERTIES.get(incidents[0]?.type)?.summed?.(readerOf(incidents)) ?? [''];
