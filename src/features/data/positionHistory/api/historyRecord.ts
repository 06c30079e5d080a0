import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';

/** One report of a vehicle's tracker. */
export interface HistoryRecord {
  timestamp: number;
  /** km/h. */
  sp?: number | null;
  /** Heading in degrees. */
  hd?: number;
  loc?: { lat?: number; lng?: number };
  /** Several positions that share the record's time, speed and heading. */
  multi_geo?: { geocode?: { lat?: number; lng?: number } }[] | null;
  /** A transit mixer's drum: "RMC-ON" or "RMC-OFF". */
  rmc_status?: string;
}

export interface HistoryAnswer extends ResponseEnvelope {
  hist?: HistoryRecord[] | null;
  paging?: Paging;
}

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
