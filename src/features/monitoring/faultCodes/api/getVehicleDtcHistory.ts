import { endOfDay, startOfDay, startOfSecond, subDays } from 'date-fns';
import type { ConfigOverrides } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { flag, fullyEncoded } from '@/core/http/query';
import type { DtcHistoryRow } from '../types';

export interface DtcHistoryRequest extends ConfigOverrides {
  vehicleId?: string;
  /** A number is that very moment; any other date stands for its whole day. */
  startDate?: number | string | Date;
  endDate?: number | string | Date;
  pageNumber?: number;
  pageSize?: number;
  /** What is searched for. */
  codeString?: string;
  dtcInfoWithFmi?: boolean;
}

/** Seven days and today, whose end is still to come: a code that is raised meanwhile belongs to them. */
export const getLastWeek = (now = Date.now()) => ({
  startDate: startOfDay(subDays(now, 7)),
  endDate: startOfSecond(endOfDay(now)),
});

export async function getVehicleDtcHistoryAPI(request: DtcHistoryRequest, signal?: AbortSignal) {
  const week = getLastWeek();
  const { vehicleId = '', startDate = week.startDate, endDate = week.endDate } = request;
  const answer = await getOwn<ResponseEnvelope<(DtcHistoryRow | null)[]>>(
    pathOf`dtc/vehicle/${vehicleId}/history`,
    {
      psize: request.pageSize || 100,
      pnum: request.pageNumber || 1,
      start_time: typeof startDate === 'number' ? startDate : startOfDay(startDate).getTime(),
      end_time: typeof endDate === 'number' ? endDate : startOfSecond(endOfDay(endDate)).getTime(),
      code: fullyEncoded(request.codeString),
      dtc_info_with_fmi: flag(request.dtcInfoWithFmi),
    },
    { as: request, signal, takesRefusal: true },
  );
  // This endpoint may leave out its status.
  return answer && answer.status?.code === undefined ? answer : requireSuccess(answer);
}
