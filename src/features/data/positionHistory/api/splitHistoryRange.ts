import { startOfDay } from 'date-fns';
import { STORED_IN_MONGO_FOR_LAST } from '@/core/env/constants';
import type { TimeRange } from '../types';

/** The parts of a range that lie in the archive (`s3`) and in the recent store; the instant between is in both. */
export function splitHistoryRange(start: number, end: number): { s3?: TimeRange; normal?: TimeRange } {
  const split = startOfDay(Date.now()).getTime() - STORED_IN_MONGO_FOR_LAST;
  return {
    s3: start < split ? { startTime: start, endTime: Math.min(end, split) } : undefined,
    normal: end >= split ? { startTime: Math.max(start, split), endTime: end } : undefined,
  };
}
