import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { flag } from '@/core/http/query';
import type { DRVAnswerEntry } from '../parseDRVSummary';
import type { DRVSummaryRequest, HistorySummary, SummaryRequest } from '../types/summaries';

export async function getVehicleSummaryAPI(request: SummaryRequest & ConfigOverrides, signal?: AbortSignal) {
  const { vid, start, end, drvEnabled } = request;
  const { result } = await getOwn<ResponseEnvelope<HistorySummary>>(
    pathOf`vehicle/${vid}/summary/${start}/${end}`,
    {
      drvEnabled: flag(drvEnabled),
    },
    { as: request, signal },
  );
  const modes = dropNulls(result?.rdv_multi_mode);
  return (
    result && {
      ...result,
      rdv_multi_mode: modes?.map((mode) => ({ ...mode, instances: dropNulls(mode.instances) })),
    }
  );
}

/** The sums of the driving modes, for one vehicle or for several. */
export async function getDRVSummary(
  { startTime, endTime, vehicleId, vehicleIds }: Partial<DRVSummaryRequest> & { vehicleIds?: string[] },
  signal?: AbortSignal,
) {
  const period = [startTime, endTime].map((time) => (time ? pathOf`/${time}` : '')).join('');
  const path = `trip/rdv_multi_mode${period}`;
  const accountId = getConfig().account?.accountId;
  const answer = await getOwn<ResponseEnvelope<(DRVAnswerEntry | null)[]>>(
    vehicleId ? path : `${path}?`,
    vehicleId ? { vid: vehicleId } : { vehicle_ids: vehicleIds },
    {
      as: { accountId },
      without: accountId ? undefined : 'account',
      retryCount: 3,
      signal,
      takesRefusal: true,
    },
  );
  if (answer?.status?.code !== 200) throw answer;
  return answer.result;
}
