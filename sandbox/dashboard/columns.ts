import { Refusal } from '../server/refusal';
import { ACCOUNT_COLUMNS, dailyEngagement, usage, userActivity } from '../tables/accounts';
import { ALERT_KINDS } from '../tables/alertKinds';
import { alertLog, COMMON_ALERT_COLUMNS } from '../tables/alerts';
import { backhoeModes } from '../tables/backhoeModes';
import { badHealth } from '../tables/badHealth';
import { charge } from '../tables/charge';
import { gearsFromStandstill, gearUtilization, peakTorque } from '../tables/gears';
import { smartReport } from '../tables/smartReport';
import { trips } from '../tables/trips';
import { VEHICLE_COLUMNS } from '../tables/vehicles';
import type { Account } from '../world/accounts';
import type { Vehicle } from '../world/fleet/vehicles';
import type { Ratio, Row, Table } from './table';

const TABLES: Readonly<Record<string, Table>> = {
  trip: trips,
  smart_report: smartReport,
  alert_log: alertLog,
  loss_calcs_alert: badHealth,
  gear_utilization: gearUtilization,
  gear_eval_standstill: gearsFromStandstill,
  peak_torque_rpm: peakTorque,
  bhl_fc: backhoeModes,
  electric_vehicle_processed_data: charge,
  user_activity: userActivity,
  daily_engagement_level: dailyEngagement,
  usage_data: usage,
};

/** What a column path of a query stands for. */
export interface QueryColumn {
  /** The table whose rows the query needs for it; columns of the vehicle need none. */
  table?: Table;
  /** Its table holds the alerts of this type only. */
  alertType?: string;
  isTime?: boolean;
  /** Known without a row: a condition on it picks vehicles before anything is computed. */
  ofVehicle?: (vehicle: Vehicle) => unknown;
  /** The same for accounts. */
  ofAccount?: (account: Account) => unknown;
  /** Set for a figure that is worked out from a group's sums. */
  ratio?: Ratio;
  /** Whether a row has this column. A condition leaves the other rows alone. */
  isIn(row: Row): boolean;
  read(row: Row, forSum?: boolean): unknown;
}

const IN_EVERY_ROW = { isIn: () => true };

const OF_VEHICLE: Readonly<Record<string, string>> = {
  vehicle_id: 'vehicle.id',
  account_id: 'vehicle.account_id',
};

function tableColumn(table: Table, name: string, alertType?: string): QueryColumn {
  const isIn = (row: Row) => row.table === table && (!alertType || row.read('type') === alertType);
  return {
    table,
    alertType,
    isTime: name === table.timeColumn,
    ofVehicle: VEHICLE_COLUMNS.get(OF_VEHICLE[name] ?? ''),
    ratio: table.ratios[name],
    isIn,
    read: (row, forSum) => (isIn(row) ? row.read(name, forSum) : undefined),
  };
}

export function findColumn(path: string): QueryColumn | undefined {
  if (path === 'timestamp') return { ...IN_EVERY_ROW, isTime: true, read: ({ time }) => new Date(time) };
  if (path === 'user_show') return tableColumn(alertLog, path);
  const ofVehicle = VEHICLE_COLUMNS.get(path);
  if (ofVehicle) return { ...IN_EVERY_ROW, ofVehicle, read: ({ vehicle }) => vehicle && ofVehicle(vehicle) };
  const ofAccount = ACCOUNT_COLUMNS.get(path);
  if (ofAccount) {
    return {
      ...IN_EVERY_ROW,
      ofAccount,
      ofVehicle: ({ owner }) => ofAccount(owner),
      read: ({ account }) => ofAccount(account),
    };
  }
  if (path.startsWith('user.') && userActivity.columns.has(path)) return tableColumn(userActivity, path);

  const [tableName = '', ...steps] = path.split('.');
  const name = steps.join('.');
  const kind = Object.hasOwn(ALERT_KINDS, tableName) ? ALERT_KINDS[tableName] : undefined;
  if (kind) {
    const isKnown = COMMON_ALERT_COLUMNS.includes(name) || kind.facts.includes(name);
    return isKnown ? tableColumn(alertLog, name, kind.type) : undefined;
  }
  const table = Object.hasOwn(TABLES, tableName) ? TABLES[tableName] : undefined;
  return table?.columns.has(name) ? tableColumn(table, name) : undefined;
}

export function columnAt(path: string): QueryColumn {
  const column = findColumn(path);
  if (!column) throw new Refusal(400, `no column "${path}"`);
  return column;
}
