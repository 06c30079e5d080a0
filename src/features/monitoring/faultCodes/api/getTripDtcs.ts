import { getConfig } from '@/core/config/configStore';
import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { flag, ifAny } from '@/core/http/query';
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
  const { accountId } = getConfig();
  const path = pathOf`trip/${tripId}/dtcs` + (queryParam ? `?${queryParam}` : '');
  const answer = await getOwn<ResponseEnvelope & { dtcs?: (DtcRecord | null)[] | null }>(
    path,
    {
      acc_id: ifAny(accountId),
      dtc_info_with_fmi: flag(dtcInfoWithFmi),
    },
    { without: 'session', signal },
  );
  return { ...answer, dtcs: dropNulls(answer.dtcs) };
}
