import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { TimeRange } from '@/features/data/positionHistory/types';

/** The period whose track the store holds; nothing before the first. */
export function useReplayPeriod(): TimeRange | undefined {
  const startTime = useStateAtPath('locationHistory.startTime');
  const endTime = useStateAtPath('locationHistory.endTime');
  return startTime && endTime ? { startTime, endTime } : undefined;
}
