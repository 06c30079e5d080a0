import type { Incident, TimeRange } from '@/features/data/positionHistory/types';
import { figureOf } from './incidentTypes';

interface IncidentBar {
  id: string;
  kind: 'stoppage' | 'idling';
  /** Percent of the period. */
  left: number;
  width: number;
}

/** Where the vehicle stood in a period. A bar stays within it, and a stoppage that still goes on runs to its end. */
export function getIncidentBars(
  incidents: readonly Incident[],
  { startTime, endTime }: TimeRange,
): IncidentBar[] {
  const percentAt = (time: number) =>
    Math.max(0, Math.min(100, (100 * (time - startTime)) / (endTime - startTime)));
  return incidents.flatMap(({ id, type, timestamp, stoppage_end_time, idle_time }) => {
    const kind = type?.toLowerCase();
    if (kind !== 'stoppage' && kind !== 'idling') return [];
    const start = figureOf(timestamp);
    const end =
      kind === 'stoppage' ? figureOf(stoppage_end_time) || endTime : start + figureOf(idle_time) * 1000;
    const left = percentAt(start);
    const width = percentAt(end) - left;
    return width > 0 ? [{ id, kind, left, width }] : [];
  });
}
