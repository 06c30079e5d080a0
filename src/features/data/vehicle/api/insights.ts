import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import { fullyEncoded, ifSet, withQuery } from '@/core/http/query';
import type { ReceivedSpecification } from '@/core/records/specification';
import type { AlgoLogsCountRequest, InsightRow, MileageFactorsRequest } from '../types/insights';
import { requireParameters } from './requireParameters';

export async function getHealthAlgoLogsCount(
  request: AlgoLogsCountRequest & ConfigOverrides,
  signal?: AbortSignal,
) {
  const { vId, startTime, endTime, algoName, healthStatus, accId } = request;
  requireParameters('vId , startTime , endTime , algoName', vId, startTime, endTime, algoName);
  const { baseUrl, token, accountId } = getConfig(request);
  const url = withQuery(baseUrl + pathOf`vehicles/${vId}/health_algo_logs/${startTime}/${endTime}`, {
    algo_name: algoName,
    get_count: true,
    health_status: fullyEncoded(String(healthStatus ?? '')),
  });
  return requireSuccess(
    await httpGet<ResponseEnvelope<number>>(url, { token, accountId: accId || accountId, signal }),
  );
}

export async function fetchEngineHourReading(
  request: { vId: string; time: number } & ConfigOverrides,
  signal?: AbortSignal,
) {
  const { vId, time } = request;
  requireParameters('vId , time ', vId, time);
  const { baseUrl, token } = getConfig(request);
  const url = baseUrl + pathOf`vehicle/${vId}/getEngineHourReading/${time}`;
  return requireSuccess(await httpGet<ResponseEnvelope<{ value?: number | null }>>(url, { token, signal }));
}

const MILEAGE_NEEDS = ['vId', 'startTime', 'endTime', 'format', 'specId'] as const;

export async function fetchMileageWithLstFactors(
  request: MileageFactorsRequest & ConfigOverrides,
  signal?: AbortSignal,
) {
  const missing = MILEAGE_NEEDS.find((name) => !request[name]);
  if (missing) throw new Error(`${missing} is mandatory to get vehicle mileage with LST factors`);
  const { vId, startTime, endTime, format, specId } = request;
  const { baseUrl, token, accountId } = getConfig(request);
  const url = withQuery(baseUrl + pathOf`vehicle/${vId}/mileage/loss_calcs_model/${startTime}/${endTime}`, {
    format,
    spec_id: specId,
    acc_id: ifSet(accountId),
  });
  return requireSuccess(await httpGet<ResponseEnvelope<InsightRow[]>>(url, { token, signal }));
}

interface SpecsAnswer extends ResponseEnvelope {
  /** By vehicle. */
  specs?: Record<string, ReceivedSpecification>;
}

/** The ids come joined by ",". */
export async function getSpecsByVids({ vids }: { vids: string }, signal?: AbortSignal) {
  requireParameters('vids', vids);
  const url = withQuery(`${getConfig().baseUrl}vehicle/getspecsV2`, { vids });
  return requireSuccess(await httpGet<SpecsAnswer>(url, { signal }));
}
