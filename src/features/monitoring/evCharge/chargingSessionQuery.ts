/*
 * Builds the query that exports the charging sessions of a period, limited to the vehicles that
 * the given accounts can access. An empty `vehicleIds` adds an empty condition instead of an empty
 * list of ids, so it names no vehicle at all. The column names are turned into `select` entries by
 * code, next to those written out.
 */
import type { DashboardQuery } from '@/features/services/dashboardQuery/types';

/**
 * Each name is read under `alert_log_ev_charged.` and exported without that prefix:
 * `alert_log_ev_charged.duration` comes out as `duration`.
 */
const SESSION_COLUMNS = [
  'start_soc',
  'vehicle_end_odo',
  'end_soc',
  'charging_type',
  'last_discharge_distance',
  'last_discharge_soc',
  'charger_side_kwh_consump',
  'last_discharge_kwh',
  'duration',
  'location',
];

const shownAs = (as: string) => ({ value: true, as });

interface ExportScope {
  startTime: Date;
  endTime: Date;
  currentAccountId: readonly string[];
  vehicleIds: readonly string[];
}

/** The spreadsheet of a period's charging sessions, however people have judged them. */
export const getChargingSessionQuery = ({
  startTime,
  endTime,
  currentAccountId,
  vehicleIds,
}: ExportScope): DashboardQuery => ({
  category: 'timeseries',
  report: 'default',
  filter: [
    { timestamp: { gt: startTime, lt: endTime } },
    { 'vehicle.accounts_with_access': currentAccountId },
    { 'alert_log.type': ['ev_charged'] },
    vehicleIds.length > 0 ? { 'vehicle.id': vehicleIds } : {},
  ],
  select: {
    timestamp: { ...shownAs('timestamp'), time_format: 'epoch' },
    'alert_log.type': shownAs('alert_type'),
    'vehicle.id': shownAs('vehicle_id'),
    'vehicle.plate': shownAs('plate'),
    'alert_log.address': shownAs('address'),
    'account.display_name': shownAs('account_name'),
    ...Object.fromEntries(SESSION_COLUMNS.map((name) => [`alert_log_ev_charged.${name}`, shownAs(name)])),
  },
  group_by: [],
  order_by: { timestamp: -1 },
  options: {},
  timeseries: true,
  is_alert_export: true,
});
