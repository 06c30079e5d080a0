import type { ConfigOverrides } from '@/core/config/configStore';
import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { ifAny, type QueryValue } from '@/core/http/query';
import type { ListPaging } from '@/core/store/listPaging';
import { toDate } from '@/ui/dates/standardDates';
import type {
  HubReportRow,
  HubStoppageRequest,
  HubStoppageRow,
  OdoReportRow,
  PagedReportRequest,
} from '../types/reports';

interface Rows<Row> {
  reports?: (Row | null)[] | null;
  paging?: ListPaging;
}

async function getReport<Answer>(
  path: string,
  query: Record<string, QueryValue>,
  overrides: ConfigOverrides,
  signal?: AbortSignal,
) {
  return getOwn<Answer>(path, query, { as: overrides, signal });
}

const toTime = (time: number | string | undefined) =>
  typeof time === 'string' ? toDate(Number(time) || time)?.getTime() : time;

/** Some rows have their times as texts; what is asked about a trip afterwards takes numbers alone. */
const withTimes = <Row extends Pick<HubReportRow, 'start_time' | 'end_time'>>(rows?: (Row | null)[] | null) =>
  (dropNulls(rows) ?? []).map((row) => ({
    ...row,
    start_time: toTime(row.start_time),
    end_time: toTime(row.end_time),
  }));

const hubPage = ({ start, end, psize, pnum }: PagedReportRequest) => ({
  start,
  end,
  psize,
  pnum,
  no_total: true,
});

export async function getVehicleHubReportAPI(
  request: PagedReportRequest & ConfigOverrides,
  signal?: AbortSignal,
) {
  const answer = await getReport<ResponseEnvelope & Rows<HubReportRow>>(
    'reports/hubV2/',
    { ...hubPage(request), driver_info: true, get_route_polyline: true, vehicles: ifAny(request.vehicleIds) },
    request,
    signal,
  );
  return { ...answer, reports: withTimes(answer.reports) };
}

export async function getHubStoppageReportAPI(
  request: HubStoppageRequest & ConfigOverrides,
  signal?: AbortSignal,
) {
  const answer = await getReport<ResponseEnvelope & Rows<HubStoppageRow>>(
    'reports/hubstoppageV2/',
    { ...hubPage(request), vehicles: ifAny(request.vehicleIds), geofence_id: ifAny(request.hubIds) },
    request,
    signal,
  );
  return { ...answer, reports: withTimes(answer.reports) };
}

export async function getOdoReportAPI(request: PagedReportRequest & ConfigOverrides, signal?: AbortSignal) {
  const { start, end, psize, pnum, accountId, vehicleIds } = request;
  const answer = await getReport<ResponseEnvelope<Rows<OdoReportRow>>>(
    pathOf`reports/odometer/${start}/${end}?`,
    { psize, pnum, acc_id: accountId, vids: ifAny(vehicleIds) },
    request,
    signal,
  );
  return { ...answer.result, reports: dropNulls(answer.result?.reports) };
}
