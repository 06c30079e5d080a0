/*
 * Turns an incident into the title and description of its card. `getText` looks up the type in
 * `CARDS` and calls that entry's `describe` with the translator, the fuel texts and the speed and
 * distance formatters. Each entry picks its own fields and converts them to what the helpers take:
 * milliseconds for durations, kilometres for distances.
 */
import { formatDuration } from '@/core/format/duration';
import type { createDisplayFormatter } from '@/core/units/displayFormatter';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import type { Incident } from '@/features/data/positionHistory/types';
import i18n from '@/i18n';
import type { Translate } from '@/i18n/createI18n';
import { figureOf } from './incidentTypes';

type Formatter = Pick<ReturnType<typeof createDisplayFormatter>, 'getSpeed' | 'getDistance'>;

/** Each shows "--" for a missing figure. */
interface Writing {
  t: Translate;
  fuel: Pick<VehicleFuel, 'energy' | 'getFuel' | 'getMoved'>;
  speed: (kilometresPerHour: unknown) => string;
  distance: (kilometres: number) => string;
}

interface Card {
  title: string;
  describe: (incident: Incident, writing: Writing) => string;
}

const SECOND = 1000;
const UNKNOWN = 'data unavailable';

/**
 * Takes milliseconds; entries whose figure is in seconds multiply by `SECOND` first.
 */
const inWords = (milliseconds: number) => formatDuration(milliseconds, { words: i18n.dateWords });

/**
 * For types whose text has no figures: the description is the translation of a fixed key.
 */
const sentence = (title: string, key: string): Card => ({ title, describe: (_, { t }) => t(key) });

/** Mind the units: they change with the type. */
const CARDS = new Map<unknown, Card>(
  Object.entries<Card>({
    over_speed: {
      title: 'Over speeding',
      // The duration is passed on unscaled, as milliseconds.
      describe: ({ over_speed_duration, over_speed_max }, { t, speed }) =>
        t('alert.over_speeding', {
          duration: inWords(figureOf(over_speed_duration)),
          speed: speed(over_speed_max),
        }),
    },
    speeding: {
      title: 'Over speeding',
      // Duration and distance go through unscaled here, unlike in `freerun`.
      describe: (incident, { t, speed, distance }) =>
        t('exception_over_speed', {
          duration: inWords(figureOf(incident.duration)),
          speed: speed(incident.speed),
          distance: distance(figureOf(incident.distance_covered)),
        }),
    },
    freerun: {
      title: 'Freerunning',
      // Seconds and metres: a duration of 90 becomes 90,000 milliseconds, and a distance of 1500
      // becomes 1.5 kilometres.
      describe: (incident, { t, speed, distance }) =>
        t('exception_freerun', {
          duration: inWords(figureOf(incident.duration) * SECOND),
          speed: speed(incident.max_speed),
          distance: distance(figureOf(incident.distance) / 1000),
        }),
    },
    idling: {
      title: 'Idling',
      // Electric vehicles get a sentence of their own, with the same two values filled in.
      describe: ({ idle_time, fuel_consumed }, { t, fuel }) =>
        t(fuel.energy === 'electricity' ? 'exception_idling_ev' : 'exception_idling', {
          duration: inWords(figureOf(idle_time) * SECOND),
          fuel_consumed: fuel.getFuel(fuel_consumed),
        }),
    },
    stoppage: {
      title: 'Stoppage',
      // Both times are in milliseconds, so their difference needs no factor. If either is missing,
      // the result is NaN.
      describe: ({ stoppage_start_time, stoppage_end_time }, { t }) =>
        t('exception_stoppage', {
          duration: inWords(figureOf(stoppage_end_time) - figureOf(stoppage_start_time)),
        }),
    },
    fuel_bhara: {
      title: 'Fuel Filled',
      describe: (incident, { t, fuel }) => t('alert.fuel_filling', { amount: fuel.getMoved(incident) }),
    },
    over_acc: sentence('Over acceleration', 'exception_over_acc'),
    harsh_acceleration: sentence('Harsh acceleration', 'exception_harsh_acceleration'),
    hard_brake: sentence('Hard braking', 'exception_hard_brake'),
    unscheduled_driving: sentence('Unscheduled Driving', 'alert.unscheduled_driving'),
    engine_over_running: sentence('Engine Over Running', 'alert.engine_overrunning'),
    rmc_active: { title: 'RMC Active', describe: () => 'RMC active' },
  }),
);

/** The texts of an incident's card; the title is still to be translated. */
export function getText(incident: Incident, formatter: Formatter, fuel: Writing['fuel'], t: Translate) {
  // The lookup is by the exact code, case included. A missing type finds nothing and gets the
  // fallback texts too.
  const card = CARDS.get(incident.type);
  if (!card) return { title: UNKNOWN, description: UNKNOWN };
  const description = card.describe(incident, {
    t,
    fuel,
    // `figureOf` gives NaN for null, texts and infinite values, so the formatter receives finite
    // numbers only.
    speed: (speed) => (Number.isNaN(figureOf(speed)) ? '--' : formatter.getSpeed(speed)),
    distance: formatter.getDistance,
  });
  return { title: card.title, description };
}
