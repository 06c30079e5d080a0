import { SIZE_LIMIT } from '@/core/env/constants';
import { fetchAllPages } from '@/core/http/fetchAllPages';
import { getOwn } from '@/core/http/getOwn';
import { flag } from '@/core/http/query';
import type { TimeRange } from '../types';
import { chunkifyTime } from './chunkifyTime';
import { type HistoryAnswer, type HistoryOptions, type HistoryRecord, readHistory } from './historyRecord';
import { historyPathOf } from './historyRequest';

const PAGE_SIZE = 500;
const CHUNK_PACKET_SIZE = 0.5;

async function fetchHistoryPage(options: HistoryOptions, range: TimeRange, pnum: number) {
  const { alertlog = true, no_total = true, no_dp_filter } = options;
  const answer = await getOwn<HistoryAnswer>(
    `${historyPathOf(options, range)}/`,
    { pnum, psize: PAGE_SIZE, alertlog: flag(alertlog), no_total: flag(no_total), no_dp_filter },
    { as: options, signal: options.signal, takesRefusal: true },
  );
  if (!answer?.paging) throw answer ?? new Error('The history could not be fetched');
  return answer;
}

/** Within a chunk, paging moves the start time and never the page number. */
async function fetchChunk(
  options: HistoryOptions,
  { startTime, endTime }: TimeRange,
): Promise<HistoryRecord[]> {
  const answer = await getOwn<HistoryAnswer>(
    historyPathOf(options, { startTime, endTime }),
    { no_dp_filter: options.no_dp_filter },
    { as: options, signal: options.signal, pnum: 1, psize: Math.floor(SIZE_LIMIT / CHUNK_PACKET_SIZE) },
  );
  const hist = readHistory(answer.hist);
  const last = hist.at(-1);
  if (!last || (answer.paging?.isLastPage ?? true)) return hist;
  return hist.concat(await fetchChunk(options, { startTime: last.timestamp + 1, endTime }));
}

/** The records of a range within the last 61 days, in the order of their time. */
export async function fetchRecentHistory(
  options: HistoryOptions,
  range: TimeRange,
): Promise<HistoryRecord[]> {
  if (options.chunked !== false) {
    return (await Promise.all(chunkifyTime(range).map((chunk) => fetchChunk(options, chunk)))).flat();
  }
  const { items } = await fetchAllPages({
    fetchPage: (pnum) => fetchHistoryPage(options, range, pnum),
    itemsOf: ({ hist }) => readHistory(hist),
  });
  return items;
}
