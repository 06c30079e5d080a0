/*
 * Defines the dashboard query for a vehicle's average scores and turns its row into one number.
 */
import type { QueryTemplate } from '@/features/services/dashboardQuery/types';

export const DRIVER_SCORE_API_QUERY: QueryTemplate = {
  filter: [{ 'smart_report.timestamp': '<timeRange>' }, { 'vehicle.id': '<vehicleId>' }],
  select: {
    'smart_report.safety_score': { avg: true, as: 'safety_score' },
    'smart_report.performance_score': { avg: true, as: 'performance_score' },
  },
};

export interface ScoreRow {
  safety_score?: number | null;
  performance_score?: number | null;
}

/** The mean of the scores that are known, to one decimal place. */
export function driverScoreOf({ safety_score, performance_score }: ScoreRow = {}): number {
  // A missing score takes the value of the other, so the mean equals the one known.
  const safety = safety_score ?? performance_score ?? 0;
  const performance = performance_score ?? safety;
  // Half the sum times ten is the sum times five: 80 and 64.5 give 722.5, rounded to 723, hence
  // 72.3.
  return Math.round((Number(safety) + Number(performance)) * 5) / 10;
}
