import { fetchRecentHistory } from './fetchRecentHistory';
import type { HistoryOptions, HistoryRecord } from './historyRecord';
import { splitHistoryRange } from './splitHistoryRange';

/** Everything that a vehicle's tracker reported in a range. It fails whole rather than leave a hole in the road. */
export async function fetchVehicleHistory(options: HistoryOptions): Promise<{ hist: HistoryRecord[] }> {
  const { s3, normal } = splitHistoryRange(options.start, options.end);
  if (s3) throw new Error('The history of more than 61 days ago is archived');
  return { hist: normal ? await fetchRecentHistory(options, normal) : [] };
}
