import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { flag, fullyEncoded, ifSet, withQuery } from '@/core/http/query';
import type { BehaviorRecord, ByVehicle, PerformanceRecord, TripRecord, UsageRecord } from '../types';

export interface ComparisonQuery {
  accountId?: string | null;
  startTime: number;
  endTime: number;
  selectedVehicles: readonly string[];
  signal?: AbortSignal;
}

type SummaryQuery = ComparisonQuery & { isParentVOZ?: boolean };

/** A vehicle of which the back end knows nothing is left out. */
type Answered<Item> = ByVehicle<Item | null | undefined> | null;

const addressOf = (endpoint: string, query: SummaryQuery) =>
  withQuery(`${getConfig().baseUrl}vehicle/compare/${endpoint}`, {
    start_time: ifSet(query.startTime),
    end_time: ifSet(query.endTime),
    vehicle_ids: fullyEncoded(query.selectedVehicles),
    acc_id: ifSet(query.accountId),
    is_kvq: flag(query.isParentVOZ),
  });

/** Only the number 200 is a success here. Any other answer is thrown as it came, and so is none. */
async function compare<Result>(endpoint: string, query: SummaryQuery) {
  const options = { token: getConfig().token, signal: query.signal };
  const answer = await httpGet<ResponseEnvelope<Result>>(addressOf(endpoint, query), options);
  if (answer?.status?.code !== 200) throw answer;
  return answer;
}

interface Summary {
  summary?: Answered<PerformanceRecord>;
  usage?: Answered<UsageRecord>;
}

export const getVCSummary = async (query: SummaryQuery) => ({
  answer: await compare<Summary | null>('vehicle-performance', query),
  exportUrl: withQuery(addressOf('export', query), { token: getConfig().token }),
});

export const getDrivingBehavior = (query: ComparisonQuery) =>
  compare<Answered<BehaviorRecord>>('driving-behavior', query);

export const getVehicleHealth = (query: ComparisonQuery) => compare<Answered<TripRecord>>('trip-data', query);
