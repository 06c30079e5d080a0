import { HOUR } from './fleet/calendar';
import { rounded } from './fleet/fixRecord';
import { type Report, reportsBetween } from './fleet/reports';
import type { Period } from './fleet/stretches';
import type { Vehicle } from './fleet/vehicles';

export const MESSAGE_TYPES = ['o', 'g', 'f', 'a', 'h', 'image'] as const;
type MessageType = (typeof MESSAGE_TYPES)[number];

export interface RawMessage {
  t: number;
  top: string;
  m: string;
}

interface Kind {
  topic: string;
  /** A tracker sends it with its first report in every so many milliseconds; with each report when absent. */
  every?: number;
  /** Nothing when it has nothing to tell. */
  contentOf(report: Report, vehicle: Vehicle): object | false;
}

const KINDS: Record<MessageType, Kind> = {
  g: {
    topic: 'gps',
    contentOf: ({ lat, lng, speed, heading, hasFix }) => ({
      lat: rounded(lat, 6),
      lng: rounded(lng, 6),
      sp: rounded(speed, 0),
      hd: rounded(heading, 0),
      fix: hasFix ? 3 : 0,
    }),
  },
  o: {
    topic: 'obd',
    contentOf: ({ runsEngine, odometer, engineHours }) =>
      runsEngine && { odo: rounded(odometer, 1), hrs: rounded(engineHours) },
  },
  f: {
    topic: 'usfs',
    every: HOUR / 12,
    contentOf: ({ fuel }, { spec }) => spec.fuel.type === 'diesel' && { lvl: rounded(fuel, 1) },
  },
  a: {
    topic: 'ais',
    every: HOUR / 4,
    contentOf: ({ runsEngine, voltage }, { plate, lacksExternalPower }) => ({
      reg: plate,
      ign: Number(runsEngine),
      exb: lacksExternalPower ? 0 : voltage,
      sos: 0,
    }),
  },
  h: { topic: 'handshake', every: HOUR, contentOf: (_, { id }) => ({ vid: id }) },
  image: {
    topic: 'image',
    every: HOUR,
    contentOf: ({ runsEngine, time }, { hasDashCamera }) =>
      hasDashCamera && runsEngine && { file: `road-${time}.jpg` },
  },
};

/** Whole hours are worked out one at a time, so that a page costs no more than the hours that it covers. */
export function* rawMessagesBack(
  vehicle: Vehicle,
  { from, to }: Period,
  types: readonly MessageType[],
): Generator<RawMessage> {
  for (let hour = Math.floor(to / HOUR) * HOUR; hour + HOUR > from; hour -= HOUR) {
    const reports = reportsBetween(vehicle, hour, hour + HOUR);
    for (const [index, report] of [...reports.entries()].reverse()) {
      const before = reports[index - 1]?.time ?? hour - 1;
      for (const [place, type] of MESSAGE_TYPES.entries()) {
        // The messages of one report arrive a millisecond apart, since pages are keyed by time.
        const t = Math.floor(report.time) + MESSAGE_TYPES.length - 1 - place;
        if (t < from || t >= to || !types.includes(type)) continue;
        const { topic, every, contentOf } = KINDS[type];
        const isDue = !every || Math.floor(before / every) < Math.floor(report.time / every);
        const content = isDue && contentOf(report, vehicle);
        if (content) yield { t, top: topic, m: JSON.stringify(content) };
      }
    }
  }
}
