/*
 * Builds the requests behind the vehicle insights: log counts, engine hour readings, mileage with
 * its factors, and specifications. Each checks its required values first, then calls `getOwn` with
 * a path, a query and the request as config overrides where it has them. The callers unwrap the
 * answers and handle the failures.
 */
import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { fullyEncoded, ifSet } from '@/core/http/query';
import type { ReceivedSpecification } from '@/core/records/specification';
import { requireParameters } from '../api/requireParameters';
import type { AlgoLogsCountRequest, InsightRow, MileageFactorsRequest } from '../types/insights';

export async function getHealthAlgoLogsCount(
  request: AlgoLogsCountRequest & ConfigOverrides,
  signal?: AbortSignal,
) {
  const { vId, startTime, endTime, algoName, healthStatus, accId } = request;
  // The text names the values that follow it, in the same order.
  requireParameters('vId , startTime , endTime , algoName', vId, startTime, endTime, algoName);
  // A missing health status is encoded as an empty text rather than as "undefined". `accId`, if
  // given, takes the place of the account for this request alone.
  return getOwn<ResponseEnvelope<number>>(
    pathOf`vehicles/${vId}/health_algo_logs/${startTime}/${endTime}`,
    { algo_name: algoName, get_count: true, health_status: fullyEncoded(String(healthStatus ?? '')) },
    { as: { ...request, ...(accId && { accountId: accId }) }, signal },
  );
}

/**
 * Reads the meter at one moment; the hours of a period take two calls and a subtraction.
 */
export async function fetchEngineHourReading(
  request: { vId: string; time: number } & ConfigOverrides,
  signal?: AbortSignal,
) {
  const { vId, time } = request;
  requireParameters('vId , time ', vId, time);
  return getOwn<ResponseEnvelope<{ value?: number | null }>>(
    pathOf`vehicle/${vId}/getEngineHourReading/${time}`,
    {},
    { as: request, without: 'account', signal },
  );
}

const MILEAGE_NEEDS = ['vId', 'startTime', 'endTime', 'format', 'specId'] as const;

export async function fetchMileageWithLstFactors(
  request: MileageFactorsRequest & ConfigOverrides,
  signal?: AbortSignal,
) {
  // Finds the first gap in the order of the list above, so the error names one parameter even if
  // several are missing. A start time of 0 counts as missing too.
  const missing = MILEAGE_NEEDS.find((name) => !request[name]);
  if (missing) throw new Error(`${missing} is mandatory to get vehicle mileage with LST factors`);
  const { vId, startTime, endTime, format, specId } = request;
  // The account goes into the query as `acc_id`, since the request itself is made with `without:
  // 'account'`.
  const { accountId } = getConfig(request);
  return getOwn<ResponseEnvelope<InsightRow[]>>(
    pathOf`vehicle/${vId}/mileage/loss_calcs_model/${startTime}/${endTime}`,
    {
      format,
      spec_id: specId,
      acc_id: ifSet(accountId),
    },
    { as: request, without: 'account', signal },
  );
}

interface SpecsAnswer extends ResponseEnvelope {
  /** By vehicle. */
  specs?: Record<string, ReceivedSpecification>;
}

/** The ids come joined by ",". */
export async function getSpecsByVids({ vids }: { vids: string }, signal?: AbortSignal) {
  requireParameters('vids', vids);
  return getOwn<SpecsAnswer>('vehicle/getspecsV2', { vids }, { without: 'session', signal });
}
