import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import { httpGet } from '@/core/http/httpGet';
import { flag, ifAny, ifSet, type QueryEntry, withQuery } from '@/core/http/query';
import type { AlertLog } from '@/core/records/alert';

export type AlertLogRecord = AlertLog & { id: string; timestamp?: number };

export interface AlertLogsAnswer extends ResponseEnvelope {
  logs?: AlertLogRecord[];
  paging?: Paging;
}

export interface AlertLogsResult {
  results: AlertLogsAnswer | undefined;
  exportUrl: string;
}

type Chosen = readonly { value: string }[];

export interface AlertLogFilters {
  selectedTimeRange?: { start: Date | string | number; end: Date | string | number };
  vehicleFilter?: Chosen;
  groupFilter?: Chosen;
  geofenceFilter?: Chosen;
  sorting?: string;
  verified?: boolean;
  ignore?: boolean;
  isAlertShared?: boolean | number;
  issueStatus?: string;
}

export interface AlertLogsQuery extends Omit<ConfigOverrides, 'storage'> {
  psize?: number;
  pnum?: number;
  /** Wins over the two above, as the filters win over period, vehicle and order. */
  paging?: Paging;
  start?: number;
  end?: number;
  vid?: string | readonly string[];
  vehicle_id?: string;
  alertTypes?: readonly string[];
  alertFilters?: AlertLogFilters;
  sort?: string;
  no_total?: boolean;
  show_group?: boolean;
  showSentAlerts?: boolean;
  showAccountInfo?: boolean;
  is_skewered?: boolean;
  resolvable?: boolean;
  showDriverName?: boolean;
  isRudvalen?: boolean;
  /** With it the period is `start_time` to `end_time`, or to now. */
  alertsToGetForDetails?: unknown;
  start_time?: number;
  end_time?: number;
  signal?: AbortSignal;
}

/** What happens on the road. */
const INCIDENT_TYPES = [
  'over_speed',
  'speeding',
  'over_acc',
  'idling',
  'hard_brake',
  'stoppage',
  'freerun',
  'unscheduled_driving',
  'engine_over_running',
  'fuel_bhara',
  'rmc_active',
];

/** Fuel thefts and fillings, which people can verify or ignore. */
const FUEL_TYPES = ['fuel_chori', 'fuel_bhara'];

function periodOf({ start, end, alertFilters, alertsToGetForDetails, start_time, end_time }: AlertLogsQuery) {
  if (alertsToGetForDetails && start_time) return [start_time, end_time ?? Date.now()];
  const range = alertFilters?.selectedTimeRange;
  return range ? [new Date(range.start).getTime(), new Date(range.end).getTime()] : [start, end];
}

const valuesOf = (chosen: Chosen = []) => chosen.map(({ value }) => value);

function urlsOf(options: AlertLogsQuery) {
  const { baseUrl, token, accountId, accountConfig } = getConfig(options);
  const { alertFilters: filters = {}, alertTypes = INCIDENT_TYPES, sort = 'timestamp asc' } = options;
  const { no_total = true, show_group = true } = options;
  const period = periodOf(options)
    .map((time) => encodeURIComponent(String(time)))
    .join('/');
  const pnum = options.paging?.pnum || (options.pnum ?? 1);
  const psize = options.paging?.psize || (options.psize ?? 200);
  const vehicles = filters.vehicleFilter?.length ? valuesOf(filters.vehicleFilter) : options.vid;
  const hubs = valuesOf(filters.geofenceFilter);
  const isFuel = FUEL_TYPES.includes(alertTypes.join());
  const seesAll = accountConfig?.ui_config?.config?.accessAllVehicles;
  const account: QueryEntry = [seesAll ? 'accounts_with_access' : 'acc_id', accountId];

  const selection = (vehiclesKey: string): QueryEntry[] => [
    ['show_group', flag(show_group)],
    ['show_sent_alerts', flag(options.showSentAlerts)],
    [vehiclesKey, ifAny(vehicles)],
    ['group_ids', ifAny(valuesOf(filters.groupFilter))],
    ['inside_hub', flag(hubs.length)],
    ['hub_ids', ifAny(hubs)],
    ['vehicles', ifSet(options.vehicle_id)],
    ['types', alertTypes],
  ];
  const columns: QueryEntry[] = [
    ['show_resolved_status', flag(options.resolvable)],
    ['show_driver_name', flag(options.showDriverName)],
  ];
  return {
    listUrl: withQuery(`${baseUrl}alertlog/logsV2/${period}`, [
      ['pnum', pnum],
      ['psize', psize],
      ...selection('vehicles'),
      ['sort', ifSet(filters.sorting || sort)],
      ['show_account_info', flag(options.showAccountInfo)],
      ['no_total', flag(no_total)],
      ['is_skewered', flag(options.is_skewered)],
      ['verified', filters.verified],
      ['ignore', filters.ignore],
      ['is_alert_shared', filters.isAlertShared === false || filters.isAlertShared === 0 ? false : undefined],
      ['issue_status', ifSet(filters.issueStatus)],
      ...columns,
      ['slice_start_end_logs', flag(accountConfig?.ui_config?.ui_config_all?.slice_start_end_logs)],
      account,
    ]),
    exportUrl: withQuery(`${baseUrl}alertlog/logs/${period}/exportV2`, [
      ['psize', psize],
      ['pnum', pnum],
      ...selection(typeof vehicles === 'string' ? 'vehicles' : 'vehicleIds'),
      ...columns,
      ['verified', isFuel ? filters.verified : undefined],
      ['ignore', isFuel ? filters.ignore : undefined],
      ['isRudvalen', flag(options.isRudvalen)],
      ['token', token],
      account,
    ]),
  };
}

/** Gives whatever comes back, a refusal or nothing included; for the alerts page, with the link of its export. */
export function getAlertLogsAPI(
  options: AlertLogsQuery & { isForAlertsPage: true },
): Promise<AlertLogsResult>;
export function getAlertLogsAPI(options: AlertLogsQuery): Promise<AlertLogsAnswer | undefined>;
export async function getAlertLogsAPI(options: AlertLogsQuery & { isForAlertsPage?: boolean }) {
  const { listUrl, exportUrl } = urlsOf(options);
  const results = await httpGet<AlertLogsAnswer>(listUrl, {
    token: getConfig(options).token,
    signal: options.signal,
  });
  return options.isForAlertsPage ? { results, exportUrl } : results;
}
