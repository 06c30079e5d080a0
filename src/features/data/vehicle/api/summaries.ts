import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import { flag, withQuery } from '@/core/http/query';
import type { DRVAnswerEntry } from '../parseDRVSummary';
import type { DRVSummaryRequest, HistorySummary, SummaryRequest } from '../types/summaries';

export async function getVehicleSummaryAPI(request: SummaryRequest & ConfigOverrides, signal?: AbortSignal) {
  const { vid, start, end, drvEnabled } = request;
  const { baseUrl, token, accountId } = getConfig(request);
  const url = withQuery(baseUrl + pathOf`vehicle/${vid}/summary/${start}/${end}`, {
    drvEnabled: flag(drvEnabled),
  });
  return requireSuccess(await httpGet<ResponseEnvelope<HistorySummary>>(url, { token, accountId, signal }))
    .result;
}

/** The sums of the driving modes, for one vehicle or for several. */
export async function getDRVSummary(
  { startTime, endTime, vehicleId, vehicleIds }: Partial<DRVSummaryRequest> & { vehicleIds?: string[] },
  signal?: AbortSignal,
) {
  const { baseUrl, token, account } = getConfig();
  const period = [startTime, endTime].map((time) => (time ? pathOf`/${time}` : '')).join('');
  const path = `${baseUrl}trip/rdv_multi_mode${period}`;
  const url = vehicleId
    ? withQuery(path, { vid: vehicleId })
    : withQuery(`${path}?`, { vehicle_ids: vehicleIds });
  const answer = await httpGet<ResponseEnvelope<DRVAnswerEntry[]>>(url, {
    token,
    accountId: account?.accountId,
    retryCount: 3,
    signal,
  });
  if (answer?.status?.code !== 200) throw answer;
  return answer.result;
}
