import type { HubReportRow } from '@/features/data/vehicle/types/reports';

const HOUR = 3_600_000;

/** Metres. A trip that returns to its hub has no distance between hubs, so the device's is used. */
export const getDistance = (trip: HubReportRow) =>
  trip.start_hub === trip.end_hub ? trip.device_distance : (trip.distance ?? 0);

/** Whole km/h; 0 when it can't be worked out. */
export function getHubToHubReportAverageSpeed(trip: HubReportRow | null | undefined): number {
  if (!trip) return 0;
  if (trip.avg_speed) return Math.round(trip.avg_speed);
  const { start_time, end_time } = trip;
  const distance = getDistance(trip);
  return start_time && end_time && distance
    ? Math.round(distance / 1000 / ((end_time - start_time) / HOUR))
    : 0;
}
