import { decompressorGenerator } from '@/core/files/inflate';
import { dropNulls } from '@/core/http/dropNulls';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { fetchDataFromUrls } from '@/core/http/fetchDataFromUrls';
import { getOwn } from '@/core/http/getOwn';
import type { TimeRange } from '../types';
import { type HistoryOptions, type HistoryRecord, type ReceivedHistory, readHistory } from './historyRecord';
import { historyPathOf } from './historyRequest';

/**
 * All records of the archive files that touch a range, so also some from before and after it. A file that isn't
 * there counts as empty.
 */
export async function fetchArchivedHistory(
  options: HistoryOptions,
  range: TimeRange,
): Promise<HistoryRecord[]> {
  const answer = await getOwn<ResponseEnvelope & { s3_location_results?: (string | null)[] | null }>(
    historyPathOf(options, range),
    { fetch_result_from_multiple_sources: true, no_dp_filter: options.no_dp_filter },
    { as: options, signal: options.signal, takesRefusal: true },
  );
  // This endpoint may leave out its status.
  const listing = answer && answer.status?.code === undefined ? answer : requireSuccess(answer);

  const files = await fetchDataFromUrls<ReceivedHistory>(dropNulls(listing.s3_location_results), {
    raw: true,
    decompressor: decompressorGenerator('['),
    throwsUnanswered: true,
    signal: options.signal,
  });
  return files.flatMap((records) => (Array.isArray(records) ? readHistory(records) : []));
}
