import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import { flag, withQuery } from '@/core/http/query';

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
  if (!codeString || !vehicleId) throw new Error('codeString or vehicleId is required');
  const { baseUrl, token } = getConfig(request);
  const url = withQuery(baseUrl + pathOf`dtc/${codeString}/vehicle/${vehicleId}/historyV2`, {
    psize,
    pnum,
    start_time: start,
    end_time: end,
    no_paging: noPaging,
    status: status === '' ? undefined : status,
    dtc_info_with_fmi: flag(dtcInfoWithFmi),
  });
  return requireSuccess(await httpGet<DtcLogAnswer>(url, { token, signal }));
}
