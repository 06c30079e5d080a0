import { getClosestPosition } from '../positionLookup';
import { fetchArchivedHistory } from './fetchArchivedHistory';
import { fetchRecentHistory } from './fetchRecentHistory';
import type { HistoryOptions, HistoryRecord } from './historyRecord';
import { splitHistoryRange } from './splitHistoryRange';

/** Cuts at a record near each bound, which may be two off. */
export function trimToRange(records: HistoryRecord[], start: number, end: number): HistoryRecord[] {
  const [first, last] = [records[0], records.at(-1)];
  if (!first || !last) return records;
  return records.slice(
    first.timestamp < start ? getClosestPosition(records, start) + 1 : 0,
    last.timestamp > end ? getClosestPosition(records, end) + 1 : undefined,
  );
}

/** An archive file may reach into what the recent store holds too. */
function joinAtSeam(archived: HistoryRecord[], recent: HistoryRecord[]): HistoryRecord[] {
  const seam = recent[0]?.timestamp ?? Number.POSITIVE_INFINITY;
  return archived.filter(({ timestamp }) => timestamp < seam).concat(recent);
}

/** Everything that a vehicle's tracker reported in a range. It fails whole rather than leave a hole in the road. */
export async function fetchVehicleHistory(options: HistoryOptions): Promise<{ hist: HistoryRecord[] }> {
  const { start, end, onEveryResponse } = options;
  const { s3, normal } = splitHistoryRange(start, end);
  const [archived, recent] = await Promise.all([
    s3 && fetchArchivedHistory(options, s3),
    normal ? fetchRecentHistory(options, normal) : [],
  ]);
  const hist = archived
    ? joinAtSeam(trimToRange(archived, start, end), recent)
    : trimToRange(recent, start, end);

  if (onEveryResponse) {
    for (const [index, record] of hist.entries()) {
      onEveryResponse(record, {
        index,
        totalRequests: hist.length,
        isLastRequest: index === hist.length - 1,
      });
    }
  }
  return { hist };
}
