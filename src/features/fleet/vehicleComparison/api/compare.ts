import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { SILENCE_LIMIT } from '@/core/http/limits';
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

const toParameters = (query: SummaryQuery) => ({
  start_time: ifSet(query.startTime),
  end_time: ifSet(query.endTime),
  vehicle_ids: fullyEncoded(query.selectedVehicles),
  acc_id: ifSet(query.accountId),
  is_kvq: flag(query.isParentVOZ),
});

/** Only the number 200 is a success here. Any other answer is thrown as it came, and so is none. */
async function compare<Result>(endpoint: string, query: SummaryQuery) {
  const answer = await getOwn<ResponseEnvelope<Result>>(`vehicle/compare/${endpoint}`, toParameters(query), {
    without: 'account',
    signal: query.signal,
    timeout: SILENCE_LIMIT,
    takesRefusal: true,
  });
  if (answer?.status?.code !== 200) throw answer;
  return answer;
}

interface Summary {
  summary?: Answered<PerformanceRecord>;
  usage?: Answered<UsageRecord>;
}

export async function getVCSummary(query: SummaryQuery) {
  const answer = await compare<Summary | null>('vehicle-performance', query);
  const { baseUrl, token } = getConfig();
  return {
    answer,
    exportUrl: withQuery(`${baseUrl}vehicle/compare/export`, { ...toParameters(query), token }),
  };
}

export const getDrivingBehavior = (query: ComparisonQuery) =>
  compare<Answered<BehaviorRecord>>('driving-behavior', query);

export const getVehicleHealth = (query: ComparisonQuery) => compare<Answered<TripRecord>>('trip-data', query);
