/*
 * Fills a table of widget data sources while the module loads, so importing it is enough for
 * `getDataSource` to find the entries by key. Each row of the `registerAll` calls at the end
 * becomes one descriptor, which joins the operation to its entity. The exported pair of functions
 * shares one map, so a source registered later from elsewhere lands in the same table.
 */
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { getVehicleStatesCountAPI } from '@/features/data/vehicle/api/getVehicleStatesCount';
import * as exported from './exports';
import { exportVehicleListAPI } from './exportVehicleList';
import * as faultCodes from './faultCodes';
import { getHealthWiseCountAPI } from './healthCount';
import { getLatestFaultCodesAPI } from './latestFaultCodes';
import { listServiceRemindersAPI } from './serviceReminders';
import type { DataSourceDescriptor } from './types';

/**
 * Each call closes over a new map, so a pair made by another call neither sees nor changes the
 * sources of this one.
 */
export function initDataSources() {
  const sources = new Map<string, DataSourceDescriptor>();
  return {
    // A second source with the same key replaces the first silently. The inner `void` drops the
    // map that `set` returns.
    registerDataSource: (source: DataSourceDescriptor): void => void sources.set(source.key, source),
    getDataSource: (key: string) => sources.get(key),
  };
}

/**
 * This has to run before the `registerAll` calls below, which use the function while the module is
 * still loading.
 */
export const { registerDataSource, getDataSource } = initDataSources();

const SEVERITIES = ['good', 'minor', 'major', 'critical', 'total'];
const FREQUENT = ['dtc_fault_codes_count', 'type', 'mid', 'description', 'fmi'];
const LOGS = ['mid', 'type', 'manufacturer', 'model', 'emmission_standard', 'timestamp', 'description'];
const SYSTEMS = ['dtc_count', 'subsystem', 'system'];
const SYSTEMS_NAME = 'Systems/Subsystems with most dtcs';

type Row = [operation: string, name: string, fields: string[], getData: DataSourceDescriptor['getData']];

function registerAll(entity: DataSourceDescriptor['entity'], rows: Row[]): void {
  const applicableFilters = ['specId', 'accountId', 'groupId'];
  for (const [operation, name, responseStructure, getData] of rows) {
    // 'Dtc' with the operation 'mostFrequentDtcs' gives the key 'Dtc/mostFrequentDtcs'. Renaming
    // an operation therefore breaks lookups by the old key.
    registerDataSource({
      entity,
      name,
      key: `${entity}/${operation}`,
      applicableFilters,
      responseStructure,
      getData,
    });
  }
}

registerAll('Vehicle', [
  ['getHealthWiseCount', 'Vehicle Health Wise Count', SEVERITIES, getHealthWiseCountAPI],
  ['getStatesCount', 'Vehicle Status Wise Count', ['label', 'count'], getVehicleStatesCountAPI],
  ['getVehicleList', 'Get Vehicle List', [], getVehicleListAPI],
  ['exportVehicleList', 'Export Vehicle List', [], exportVehicleListAPI],
]);

// A list and its export may share a name and fields; the operation has to differ, since it alone
// tells their keys apart within an entity.
registerAll('Dtc', [
  ['mostFrequentDtcs', 'Most Frequent Dtcs', FREQUENT, faultCodes.getMostFrequentDtcsAPI],
  ['exportMostFrequentDtcs', 'Most Frequent Dtcs', FREQUENT, exported.exportMostFrequentDtcsAPI],
  ['oldestActiveDtcLogs', 'Oldest Active Dtcs', LOGS, faultCodes.getOldestActiveDtcLogsAPI],
  ['exportOldestActiveDtcLogs', 'Oldest Active Dtcs', LOGS, exported.exportOldestActiveDtcLogsAPI],
  ['latestActiveDtcLogs', 'Latest Active Dtcs', LOGS, faultCodes.getLatestActiveDtcLogsAPI],
  ['exportLatestActiveDtcLogs', 'Export Latest Active Dtcs', LOGS, exported.exportLatestActiveDtcLogsAPI],
  ['systemSubsystemWithDtcs', SYSTEMS_NAME, SYSTEMS, faultCodes.getSystemSubsystemWithDtcsAPI],
  ['exportDtcsWithDtcInfo', SYSTEMS_NAME, SYSTEMS, exported.exportDtcsWithDtcInfoAPI],
  ['getLatestFaultCodes', 'Latest Fault Codes', LOGS, getLatestFaultCodesAPI],
]);

registerAll('ServiceReminders', [
  ['getServiceReminders', 'Service Reminders', SEVERITIES, listServiceRemindersAPI],
  ['exportServiceReminders', 'Service Reminders', SEVERITIES, exported.exportServiceRemindersAPI],
]);
