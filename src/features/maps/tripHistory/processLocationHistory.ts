import { differenceInDays, differenceInHours } from 'date-fns';
import type { HistoryRecord } from '@/features/data/positionHistory/api/historyRecord';
import type {
  HistoryPoint,
  ProcessedWindow,
  SpeedForm,
  SpeedSample,
  TimeRange,
} from '@/features/data/positionHistory/types';
import { downsample } from './downsample';
import { simplifyTrack } from './simplifyTrack';

/** Degrees by which the drawn track may stray: from 5 m for a few hours to 110 km for a month. */
export function getTolerance(days: number, hours: number): number {
  if (days >= 30) return 1;
  if (days >= 2) return 0.01;
  return days === 0 && hours <= 5 ? 0.00005 : 0.0001;
}

/** Of how many speed samples one is kept. */
export const getBucketSize = (days: number) => (days >= 2 ? 50 : 3);

/** Significant digits, not decimals. Some trackers send texts. */
const rounded = (degrees: unknown) => Number(Number(degrees ?? Number.NaN).toPrecision(7));

function toPoints(records: readonly HistoryRecord[]): HistoryPoint[] {
  const points: HistoryPoint[] = [];
  let singles = 0;
  const add = ({ hd, sp, timestamp, rmc_status }: HistoryRecord, latitude: number, longitude: number) =>
    points.push({ latitude, longitude, hd, sp, timestamp, multi_geo: singles, rmc_status });

  for (const record of records) {
    if (record.multi_geo?.length) {
      for (const { geocode } of record.multi_geo) {
        const latitude = rounded(geocode?.lat);
        const longitude = rounded(geocode?.lng);
        if (latitude && longitude) add(record, latitude, longitude);
      }
      continue;
    }
    const latitude = rounded(record.loc?.lat);
    const longitude = rounded(record.loc?.lng);
    if (!latitude || Number.isNaN(longitude)) continue;
    singles += 1;
    add(record, latitude, longitude);
  }
  return points;
}

/** A single 0 between two other speeds is the tracker's hiccup, not a halt. */
function toSpeedSamples(records: readonly HistoryRecord[]): SpeedSample[] {
  const samples: SpeedSample[] = [];
  records.forEach(({ timestamp, sp }, index) => {
    const isSpike = sp === 0 && records[index - 1]?.sp !== 0 && records[index + 1]?.sp !== 0;
    if (timestamp && sp !== undefined && sp !== null && !isSpike) samples.push({ x: timestamp, y: sp });
  });
  return samples;
}

/** Thins out one window's records. How much goes by the whole period, so that all its windows look alike. */
export function processLocationHistory(
  records: readonly HistoryRecord[],
  { startTime, endTime }: TimeRange,
  storeAs?: SpeedForm,
): ProcessedWindow {
  const days = Math.abs(differenceInDays(endTime, startTime));
  const hours = Math.abs(differenceInHours(endTime, startTime));
  const path = simplifyTrack(toPoints(records), getTolerance(days, hours));
  const samples = downsample(toSpeedSamples(records), getBucketSize(days));
  return {
    path,
    speeds: storeAs === 'array' ? samples.map(({ y }) => y) : samples,
    currentPosition: path[0],
  };
}
