/*
 * Sends the requests for alert counts, related alerts and changes to an alert. Each function reads
 * the base URL from the configuration when it is called, builds its address, and passes the answer
 * through requireSuccess, so callers get the result or a rejected promise. Identifiers are encoded
 * before they go into a path, and where instants may come in several forms they are turned into
 * milliseconds first.
 */
import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { fullyEncoded, ifAny, ifSet, withQuery } from '@/core/http/query';
import type { AlertLog } from '@/core/records/alert';
import type { AlertLogFilters } from '@/features/data/alertLogs/api/alertLogs';
import { requireParameters } from '@/features/data/vehicle/api/requireParameters';

type Instant = Date | number | string;
/**
 * Dates, numbers and date texts all come out as epoch milliseconds. A text that Date can't parse
 * gives NaN, which would end up in the URL as it is.
 */
const toMilliseconds = (instant: Instant) => new Date(instant).getTime();

export interface AlertCountsQuery {
  alertTypes?: readonly string[];
  /**
   * The time range is required because its two ends are part of the path. The vehicles are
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
  const { baseUrl, token, accountId } = getConfig();
  const { start, end } = alertFilters.selectedTimeRange;
  // Only the value of each chosen vehicle is sent. Without a vehicle filter, the optional chain
  // hands undefined to ifAny.
  const url = withQuery(`${baseUrl}alertlog/logsV2/${toMilliseconds(start)}/${toMilliseconds(end)}/count`, {
    psize: pSize,
    pnum: pNum,
    types: alertTypes,
    vehicles: ifAny(alertFilters.vehicleFilter?.map(({ value }) => value)),
  });
  return requireSuccess(await httpGet<ResponseEnvelope>(url, { token, accountId }));
}

export interface AlertIssue {
  /**
   * Used for the path, and sent again within the body.
   */
  alert_id: string;
  [field: string]: unknown;
}

export async function updateAlertIssueAPI({ body }: { body: AlertIssue }) {
  const { baseUrl, token, accountId } = getConfig();
  // Encoding keeps a slash or a question mark in the identifier from changing the path.
  const url = `${baseUrl}alertlog/issue/update/${encodeURIComponent(body.alert_id)}?`;
  return requireSuccess(await httpPost<ResponseEnvelope<AlertLog>>(url, { body, token, accountId }));
}

interface AlertUpdate {
  body: object;
  alertId: string;
  /** Of the link through which the alert was opened. */
  tempToken?: string;
}

export async function updateAlertLogAPI({ body, alertId, tempToken }: AlertUpdate) {
  const { baseUrl, token, accountId } = getConfig();
  const url = withQuery(`${baseUrl}alertlog/${encodeURIComponent(alertId)}/updateV2?`, {
    temp_token: ifSet(tempToken),
  });
  return requireSuccess(await httpPost<ResponseEnvelope>(url, { body, token, accountId }));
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
  // The length is handed over instead of the list, because an empty array is truthy while its
  // length of 0 isn't. The dates have no defaults and would otherwise be written into the path as
  // "undefined".
  requireParameters('vId , start , end , types', vid, start, end, types?.length);
  const url = withQuery(`${getConfig().baseUrl}alertlog/${encodeURIComponent(vid)}/${start}/${end}`, {
    no_paging: true,
    types: fullyEncoded(types),
    // The back end's spelling.
    get_actual_idiling_start_duration: getActualIdlingDuration,
  });
  return requireSuccess(await httpGet<VehicleAlertCounts>(url));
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
  // A start or end of 0 counts as missing too. As the function is async, the caller gets a
  // rejected promise rather than an immediate throw.
  if (!vehicleId || !startTime || !endTime) throw new Error('Missing required fields');
  const { baseUrl, token, accountId } = getConfig();
  // The back end knows this path with its double slash.
  const url = withQuery(`${baseUrl}/alertlog/related/${encodeURIComponent(vehicleId)}`, {
    acc_id: accountId,
    pnum,
    psize,
    start_time: toMilliseconds(startTime),
    end_time: toMilliseconds(endTime),
    types: ifAny(types),
    sort: ifSet(sort),
  });
  // The account already travels in the query as acc_id, so only the token is handed over.
  return requireSuccess(await httpGet<ResponseEnvelope<AlertLog[]>>(url, { token }));
}
