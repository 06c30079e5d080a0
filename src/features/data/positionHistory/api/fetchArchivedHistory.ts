import { decompressorGenerator } from '@/core/files/inflate';
import { fetchDataFromUrls } from '@/core/http/fetchDataFromUrls';
import { getOwn } from '@/core/http/getOwn';
import type { TimeRange } from '../types';
import type { HistoryOptions, HistoryRecord } from './historyRecord';
import { historyPathOf } from './historyRequest';

/**
 * All records of the archive files that touch a range, so also some from before and after it. A file that can't be
 * read counts as empty.
 */
export async function fetchArchivedHistory(
  options: HistoryOptions,
  range: TimeRange,
): Promise<HistoryRecord[]> {
  const listing = await getOwn<{ s3_location_results?: string[] }>(
    historyPathOf(options, range),
    { fetch_result_from_multiple_sources: true, no_dp_filter: options.no_dp_filter },
    { as: options, signal: options.signal, takesRefusal: true },
  );
  if (!listing) throw new Error('The archives could not be listed');

  const files = await fetchDataFromUrls<HistoryRecord[]>(listing.s3_location_results, {
    raw: true,
    decompressor: decompressorGenerator('['),
    signal: options.signal,
  });
  return files.flatMap((records) => (Array.isArray(records) ? records : []));
}
