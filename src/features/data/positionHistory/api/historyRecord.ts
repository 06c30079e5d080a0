import type { ConfigOverrides } from '@/core/config/configStore';
import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';

interface SharedPosition {
  geocode?: { lat?: number; lng?: number } | null;
}

/** One report of a vehicle's tracker. */
export interface HistoryRecord {
  timestamp: number;
  /** km/h. */
  sp?: number | null;
  /** Heading in degrees. */
  hd?: number;
  loc?: { lat?: number; lng?: number };
  /** Several positions that share the record's time, speed and heading. */
  multi_geo?: SharedPosition[] | null;
  /** A transit mixer's drum: "RMC-ON" or "RMC-OFF". */
  rmc_status?: string;
}

type ReceivedRecord = Omit<HistoryRecord, 'multi_geo'> & { multi_geo?: (SharedPosition | null)[] | null };

/** As a page or an archive file holds it. */
export type ReceivedHistory = readonly (ReceivedRecord | null)[] | null;

export interface HistoryAnswer extends ResponseEnvelope {
  hist?: ReceivedHistory;
  paging?: Paging;
}

/** Without the nulls among the records and among the positions of each. */
export const readHistory = (received: ReceivedHistory | undefined): HistoryRecord[] =>
  (dropNulls(received) ?? []).map(({ multi_geo, ...record }) => ({
    ...record,
    multi_geo: dropNulls(multi_geo),
  }));

export interface HistoryOptions extends Omit<ConfigOverrides, 'storage'> {
  vid: string;
  /** Epoch milliseconds, both included. */
  start: number;
  end: number;
  /** False asks page after page; otherwise the range is cut into chunks that are asked for side by side. */
  chunked?: boolean;
  alertlog?: boolean;
  no_total?: boolean;
  no_dp_filter?: boolean;
  /** Is told of each record in turn, once all have arrived. */
  onEveryResponse?: (
    record: HistoryRecord,
    progress: { index: number; totalRequests: number; isLastRequest: boolean },
  ) => void;
  signal?: AbortSignal;
}
