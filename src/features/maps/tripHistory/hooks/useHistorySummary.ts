import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import type { HistorySummary } from '@/features/data/vehicle/types/summaries';

function selectHistorySummary({ vehicle }: AppState): HistorySummary | undefined {
  const summary = vehicle?.historySummary.data?.[vehicle.currentVehicle ?? ''];
  // A failed request leaves an empty record.
  return summary && Object.keys(summary).length > 0 ? summary : undefined;
}

/** What the vehicle in focus did over the replayed period, once that is known. */
export const useHistorySummary = () => useSelector(selectHistorySummary);
