/*
 * Fetches a page of the log of a fault code on a vehicle. The code and the vehicle form the path,
 * while paging, period and filters go in the query. The request also serves as the config
 * overrides, passed on whole as `as`.
 */
import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { flag } from '@/core/http/query';

export interface DtcHistoryByCodeRequest extends ConfigOverrides {
  codeString?: string;
  vehicleId?: string;
  pnum?: number;
  psize?: number;
  start?: number;
  end?: number;
  noPaging?: boolean;
  /** 1 for live codes, 0 for stored ones. */
  status?: number | string;
  dtcInfoWithFmi?: boolean;
}

interface DtcLogAnswer extends ResponseEnvelope {
  dtc_log?: Record<string, unknown>[];
  paging?: Paging;
}

/** The occurrences of one fault code on one vehicle. */
export async function getDtcHistoryByCodeAPI(request: DtcHistoryByCodeRequest, signal?: AbortSignal) {
  // Without paging from the caller this is page 1 with 20 rows.
  const {
    codeString,
    vehicleId,
    pnum = 1,
    psize = 20,
    start,
    end,
    noPaging,
    status,
    dtcInfoWithFmi,
  } = request;
  // Both are parts of the path, so an empty text is refused like a missing one. An empty `status`
  // is allowed and turns into undefined, while 0 is kept because it is a real choice.
  if (!codeString || !vehicleId) throw new Error('codeString or vehicleId is required');
  return getOwn<DtcLogAnswer>(
    pathOf`dtc/${codeString}/vehicle/${vehicleId}/historyV2`,
    {
      psize,
      pnum,
      start_time: start,
      end_time: end,
      no_paging: noPaging,
      status: status === '' ? undefined : status,
      dtc_info_with_fmi: flag(dtcInfoWithFmi),
    },
    { as: request, without: 'account', signal },
  );
}
