import type { Gauges } from './gauges';
import type { Road } from './roads';

export type Activity =
  | 'driving'
  | 'speeding'
  | 'crawling'
  | 'freerunning'
  | 'idling'
  | 'digging'
  | 'stopped'
  | 'parked'
  | 'refuelling'
  | 'charging'
  | 'refillingAdblue'
  | 'losingFuel'
  | 'venting'
  | 'losingAdblue';

/** What arrives from the tracking device: reports with a position, without a new one, or nothing at all. */
export type Signal = 'good' | 'noFix' | 'lost';

/** A stretch of a vehicle's day in which it does one thing. All that is told about a vehicle is read off these. */
export interface Segment {
  activity: Activity;
  start: number;
  end: number;
  road: Road;
  /** Kilometres from the road's beginning; a vehicle at a standstill stays where it is. */
  fromKm: number;
  toKm: number;
  /** It faces the road's beginning. */
  isReturning: boolean;
  before: Gauges;
  after: Gauges;
  signal: Signal;
}

interface Traits {
  runsEngine: boolean;
  /** Seconds between two reports of the tracking device. */
  reportsEvery: number;
}

const UNDER_WAY: Traits = { runsEngine: true, reportsEvery: 10 };
const AT_REST: Traits = { runsEngine: false, reportsEvery: 300 };

export const TRAITS: Record<Activity, Traits> = {
  driving: UNDER_WAY,
  speeding: UNDER_WAY,
  crawling: UNDER_WAY,
  freerunning: UNDER_WAY,
  idling: { runsEngine: true, reportsEvery: 30 },
  digging: { runsEngine: true, reportsEvery: 30 },
  stopped: AT_REST,
  parked: AT_REST,
  refuelling: { runsEngine: false, reportsEvery: 60 },
  charging: AT_REST,
  refillingAdblue: { runsEngine: false, reportsEvery: 60 },
  losingFuel: { runsEngine: false, reportsEvery: 60 },
  venting: AT_REST,
  losingAdblue: { runsEngine: false, reportsEvery: 60 },
};
