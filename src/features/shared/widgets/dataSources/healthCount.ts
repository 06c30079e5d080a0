/*
 * Asks how many vehicles there are of each severity and, for a widget, turns the answer into a
 * single row with a total. Other callers get the answer as received.
 */
import { isSuccess, type ResponseEnvelope } from '@/core/http/envelope';
import {
  ACCOUNTS,
  flagKey,
  key,
  listKey,
  RETAIL,
  SEVERITY,
  type SourceRequest,
  SPEC_FILTERS,
  ZONES,
} from './queryKeys';
import { requestSource } from './readSource';
import type { DataSourceParams } from './types';

interface HealthCountAnswer extends ResponseEnvelope {
  /** By severity, 0 to 3. */
  count?: { _id: unknown; count: number }[];
}

const HEALTH_COUNT: SourceRequest = {
  // `lastloc` is sent even when false. The empty fallback list is truthy, so `spec_id=` is sent
  // without any ids.
  path: () => 'vehicle/health/count?',
  keys: [
    ({ lastLoc = true }) => [['lastloc', Boolean(lastLoc)]],
    flagKey('obd', 'obd', true),
    key('spec_id', 'specId'),
    listKey('spec_id', 'specIds', []),
    key('algo_issues', 'algoIssues'),
    key('groups', 'groupId'),
    listKey('groups', 'groupIds'),
    RETAIL,
    SEVERITY,
    key('health'),
    ZONES,
    ...SPEC_FILTERS,
    flagKey('or_filter', 'orFilter'),
    ACCOUNTS,
  ],
};

export async function getHealthWiseCountAPI(params: DataSourceParams) {
  const answer = await requestSource<HealthCountAnswer>(HEALTH_COUNT, params);
  // This endpoint may leave out the status, but a refusal must not read as "no critical vehicles".
  if (answer?.status?.code !== undefined && !isSuccess(answer)) throw answer;
  if (!params.widgetFormatted) return answer;
  // Only widgets reject a missing answer; above, it is returned as undefined.
  if (!answer) throw answer;
  // The comparison is strict, so an `_id` of "3" as text isn't counted.
  const countOf = (severity: number) => answer.count?.find(({ _id }) => _id === severity)?.count ?? 0;
  const [good, minor, major, critical] = [countOf(0), countOf(1), countOf(2), countOf(3)];
  return [{ good, minor, major, critical, total: good + minor + major + critical, id: null }];
}
