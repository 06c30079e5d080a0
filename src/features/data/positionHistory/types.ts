import type { AlertLogRecord } from '@/features/data/alertLogs/api/alertLogs';
import type { Coordinate } from '@/platform/map/types';

/** Epoch milliseconds, both included. */
export interface TimeRange {
  startTime: number;
  endTime: number;
}

/** A point of the replayed track. */
export interface HistoryPoint extends Coordinate {
  timestamp: number;
  /** Heading in degrees. */
  hd?: number;
  /** km/h. */
  sp?: number | null;
  /** How many records with a single position its window has had up to here. */
  multi_geo: number;
  rmc_status?: string;
}

/** A time and the speed in km/h. */
export interface SpeedSample {
  x: number;
  y: number;
}

/** "array" keeps the bare speeds. */
export type SpeedForm = 'xy-object' | 'array';

/** What is kept of one window of the period. */
export interface ProcessedWindow {
  path: HistoryPoint[];
  speeds: (SpeedSample | number)[];
  currentPosition?: HistoryPoint;
}

/** The first and the last index of a window's points in the track. */
export type PathChunk = [first: number, last: number];

export interface Track {
  /** Its times never fall. */
  path: HistoryPoint[];
  /** Windows without a point have none. */
  pathChunks: PathChunk[];
}

/** An alert of the replayed period. Which figures it has, and in which units, depends on its type. */
export type Incident = AlertLogRecord;
