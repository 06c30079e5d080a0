/*
 * Fetches a vehicle's daily rows and health logs for a span of time. The two daily reports share
 * their parameter check and paging through dailyQueryOf, but differ on failure: the brief one ends
 * in undefined, while the real-time one and the health logs let the error reach the caller.
 */
import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { isSuccess, type ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { flag } from '@/core/http/query';
import { requireParameters } from '../api/requireParameters';
import type { InsightRow } from '../types/insights';

/**
 * A row can be a day itself or a group with its days under reports, so a reader must know which
 * form its request brings.
 */
export interface DailyRow extends InsightRow {
  timestamp?: number | string;
  engine_hours?: number | string | null;
  /** Milliseconds. */
  total_moving_time?: number | string | null;
  /** Some answers hold the rows by vehicle. */
  reports?: DailyRow[];
}

interface DailyReportRequest extends ConfigOverrides {
  vehicleId: string;
  start: number;
  end: number;
  psize?: number;
  pnum?: number;
  getMeanMileage?: boolean;
}

/**
 * Paging and mean mileage stay undefined unless the caller sets them.
 */
function dailyQueryOf({ vehicleId, start, end, psize, pnum, getMeanMileage }: DailyReportRequest) {
  requireParameters('vehicleId , start , end ', vehicleId, start, end);
  return { psize, pnum, get_mean_mileage: getMeanMileage };
}

/** Gives nothing, and no error, when the request fails or is refused. */
export async function getBriefDailyReport(request: DailyReportRequest, signal?: AbortSignal) {
  const { vehicleId, start, end } = request;
  // Built before the request, and so outside the catch below: an error raised by dailyQueryOf
  // still reaches the caller.
  const query = { vid: vehicleId, awa: true, ...dailyQueryOf(request) };
  // The catch swallows every rejection of the request, an abort among them, so undefined doesn't
  // tell why there are no rows.
  const answer = await getOwn<ResponseEnvelope<DailyRow[]>>(
    pathOf`reports/brief_daily/${start}/${end}`,
    query,
    { as: request, signal, takesRefusal: true },
  ).catch(() => undefined);
  // A refusal may arrive as an ordinary answer, which the catch doesn't see; this check turns it
  // into undefined too.
  return isSuccess(answer) ? answer : undefined;
}

/** The same days as the real-time pipeline has them. */
export async function getVehicleDailyReport(request: DailyReportRequest, signal?: AbortSignal) {
  const { vehicleId, start, end } = request;
  return getOwn<ResponseEnvelope<DailyRow[]>>(
    pathOf`vehicle/${vehicleId}/daily_report/${start}/${end}`,
    dailyQueryOf(request),
    { as: request, without: 'account', signal },
  );
}

interface HealthLogsRequest {
  vid: string;
  start_time: number;
  end_time: number;
  getDayWiseDtcHealthAlgoCount?: boolean;
}

export async function getVehicleDailyHealthLogs(request: HealthLogsRequest, signal?: AbortSignal) {
  const { vid, start_time, end_time, getDayWiseDtcHealthAlgoCount } = request;
  requireParameters('vId , startTime , endTime ', vid, start_time, end_time);
  // Read at each call, so a changed account counts from the next request on. An empty one is left
  // undefined.
  const { accountId } = getConfig();
  return getOwn<ResponseEnvelope<{ report_result?: InsightRow[] }>>(
    pathOf`vehicles/${vid}/health_logs/daily_latest/${start_time}/${end_time}?`,
    {
      day_wise_dtc_health_algo_count: flag(getDayWiseDtcHealthAlgoCount),
      acc_id: accountId || undefined,
    },
    { without: 'session', signal },
  );
}
