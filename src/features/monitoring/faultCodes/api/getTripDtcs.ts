import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import { flag, ifAny, withQuery } from '@/core/http/query';
import type { DtcRecord } from '@/core/records/vehicle';

interface Request {
  tripId?: string;
  /** A finished query, which goes in as it is. */
  queryParam?: string;
  dtcInfoWithFmi?: boolean;
}

/** The codes that were raised on a trip. */
export async function getDtcCodesByTripAPI(
  { tripId, queryParam, dtcInfoWithFmi }: Request,
  signal?: AbortSignal,
) {
  if (!tripId) throw new Error('Please pass the valid value for all the required parameters: tripId');
  const { baseUrl, accountId } = getConfig();
  const path = pathOf`trip/${tripId}/dtcs` + (queryParam ? `?${queryParam}` : '');
  const url = withQuery(baseUrl + path, {
    acc_id: ifAny(accountId),
    dtc_info_with_fmi: flag(dtcInfoWithFmi),
  });
  return requireSuccess(await httpGet<ResponseEnvelope & { dtcs?: DtcRecord[] }>(url, { signal }));
}
