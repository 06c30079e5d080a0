/*
 * Builds the alert requests of the portal, from typed parameters to path, query and body. Ids are
 * encoded because they stand in the path. Nothing is caught here, so a refused parameter or a
 * failed request rejects the promise and is left to the calling worker.
 */
import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { postOwn } from '@/core/http/postOwn';
import { fullyEncoded, ifAny, ifSet, withQuery } from '@/core/http/query';
import type { AlertLog } from '@/core/records/alert';
import type { AlertLogFilters } from '@/features/data/alertLogs/api/alertLogs';
import { requireParameters } from '@/features/data/vehicle/api/requireParameters';

type Instant = Date | number | string;
/**
 * A number is taken as epoch milliseconds and comes out unchanged, so 1000 and
 * "1970-01-01T00:00:01Z" both give 1000. A text that Date can't read gives NaN.
 */
const toMilliseconds = (instant: Instant) => new Date(instant).getTime();

export interface AlertCountsQuery {
  alertTypes?: readonly string[];
  /**
   * The time range is required because both of its ends are part of the path. The vehicles are
   * optional.
   */
  alertFilters: Required<Pick<AlertLogFilters, 'selectedTimeRange'>> & Pick<AlertLogFilters, 'vehicleFilter'>;
  pSize?: number;
  pNum?: number;
}

export async function getAlertCountsAPI({
  alertTypes,
  alertFilters,
  pSize = 20,
  pNum = 1,
}: AlertCountsQuery) {
  const { start, end } = alertFilters.selectedTimeRange;
  return getOwn<ResponseEnvelope>(`alertlog/logsV2/${toMilliseconds(start)}/${toMilliseconds(end)}/count`, {
    psize: pSize,
    pnum: pNum,
    types: alertTypes,
    vehicles: ifAny(alertFilters.vehicleFilter?.map(({ value }) => value)),
  });
}

/**
 * The alert_id goes into the path and, with all other fields, into the body.
 */
export interface AlertIssue {
  alert_id: string;
  [field: string]: unknown;
}

export async function updateAlertIssueAPI({ body }: { body: AlertIssue }) {
  return postOwn<ResponseEnvelope<AlertLog>>(
    `alertlog/issue/update/${encodeURIComponent(body.alert_id)}`,
    body,
  );
}

interface AlertUpdate {
  body: object;
  alertId: string;
  /** Of the link through which the alert was opened. */
  tempToken?: string;
}

export async function updateAlertLogAPI({ body, alertId, tempToken }: AlertUpdate) {
  return postOwn<ResponseEnvelope>(
    withQuery(`alertlog/${encodeURIComponent(alertId)}/updateV2?`, {
      temp_token: ifSet(tempToken),
    }),
    body,
  );
}

export interface VehicleAlertCountQuery {
  vid?: string;
  start?: number;
  end?: number;
  types?: readonly string[];
  getActualIdlingDuration?: boolean;
}

interface VehicleAlertCounts extends ResponseEnvelope {
  alertLogSummary?: Record<string, unknown>;
}

export async function getVehicleAlertWithCount({
  vid = '',
  start,
  end,
  types,
  getActualIdlingDuration,
}: VehicleAlertCountQuery) {
  // The length is checked instead of the list, so an empty list arrives as 0 and not as a truthy
  // array. The check has to come before the path is built, where an absent start would read
  // "undefined".
  requireParameters('vId , start , end , types', vid, start, end, types?.length);
  return getOwn<VehicleAlertCounts>(
    `alertlog/${encodeURIComponent(vid)}/${start}/${end}`,
    {
      no_paging: true,
      types: fullyEncoded(types),
      // The back end's spelling.
      get_actual_idiling_start_duration: getActualIdlingDuration,
    },
    { without: 'session' },
  );
}

export interface RelatedAlertsQuery {
  vehicleId?: string;
  startTime?: Instant;
  endTime?: Instant;
  pnum?: number;
  psize?: number;
  types?: readonly string[];
  sort?: string;
}

export async function getRelatedAlertsAPI({
  vehicleId,
  startTime,
  endTime,
  pnum = 1,
  psize = 200,
  types,
  sort = 'asc',
}: RelatedAlertsQuery) {
  // The type leaves these three optional, so they are checked here. A time of 0 is refused too,
  // being falsy. As the function is async, the caller sees a rejected promise, not a synchronous
  // throw.
  if (!vehicleId || !startTime || !endTime) throw new Error('Missing required fields');
  // Read on each call, so the request names the account that is current when it is made.
  const { accountId } = getConfig();
  // The back end knows this path with its double slash.
  return getOwn<ResponseEnvelope<AlertLog[]>>(
    `/alertlog/related/${encodeURIComponent(vehicleId)}`,
    {
      acc_id: accountId,
      pnum,
      psize,
      start_time: toMilliseconds(startTime),
      end_time: toMilliseconds(endTime),
      types: ifAny(types),
      sort: ifSet(sort),
    },
    { without: 'account' },
  );
}
