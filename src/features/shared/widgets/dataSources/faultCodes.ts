/*
 * Defines the sources of fault code rows. Each pairs a request, whose keys are sent in the order
 * listed, with a function that runs on the rows received and adds what a widget shows: a code
 * string, a control unit or a label. The key lists are exported because the file downloads send
 * them too.
 */
import { createDtcCodeString, type DtcCodeParts } from '@/core/format/createDtcCodeString';
import { type DtcLogRow, formatDtcLog } from './formatDtcLog';
import {
  ACCOUNTS,
  GRACE_PERIOD,
  GROUP,
  key,
  LIMIT,
  periodPath,
  RETAIL,
  SECONDARY,
  SEVERITY,
  SPEC_FILTERS,
  SPECS,
  SYSTEM_LEVEL,
  VEHICLES,
  WITH_ACCESS,
  ZONES,
} from './queryKeys';
import { rowSource } from './readSource';

/**
 * `code` is set after the spread, so the row's `type` wins over a `code` it may already have.
 */
export const getMostFrequentDtcsAPI = rowSource(
  {
    path: (params) => `aggregation/most_frequent_dtcs/${periodPath(params)}?`,
    keys: [
      ...SPECS,
      WITH_ACCESS,
      SECONDARY,
      GROUP,
      LIMIT,
      key('ignored_mid'),
      key('man'),
      SEVERITY,
      ZONES,
      RETAIL,
      ...SPEC_FILTERS,
      ACCOUNTS,
    ],
  },
  (rows: (DtcCodeParts & { type?: string })[]) =>
    rows.map((row) => ({ ...row, codeString: createDtcCodeString({ ...row, code: row.type }) })),
);

/** The keys that all requests for active logs begin with. */
export const ACTIVE_LOG_KEYS = [...SPECS, ...VEHICLES, WITH_ACCESS, SECONDARY, GROUP, LIMIT];

export const OLDEST_LOG_KEYS = [...ACTIVE_LOG_KEYS, ACCOUNTS, SEVERITY, ZONES, ...SPEC_FILTERS];

export const getOldestActiveDtcLogsAPI = rowSource(
  { path: () => 'livedtclogs/oldest_active?', keys: OLDEST_LOG_KEYS },
  (rows: DtcLogRow[]) => rows.map(formatDtcLog),
);

/**
 * The key needs `epoch`, so formatDtcLog has to run first. Rows that agree in type, time, vehicle
 * and account count as one log, and the first of them stays.
 */
export const getLatestActiveDtcLogsAPI = rowSource(
  {
    path: () => 'livedtclogs/latest_active?',
    keys: [...ACTIVE_LOG_KEYS, GRACE_PERIOD, SEVERITY, ZONES, ...SPEC_FILTERS, RETAIL, ACCOUNTS],
  },
  (rows: DtcLogRow[]) =>
    rows
      .map(formatDtcLog)
      .map((row) => ({ ...row, key: `${row.type}_${row.epoch}_${row.vehicle_id}_${row.account_id}` }))
      .filter((row, index, all) => all.findIndex((other) => other.key === row.key) === index),
);

export const SYSTEM_KEYS = [
  ...SPECS,
  WITH_ACCESS,
  SECONDARY,
  GROUP,
  LIMIT,
  SYSTEM_LEVEL,
  ACCOUNTS,
  SEVERITY,
  ZONES,
];

interface SystemRow {
  dtc_count: number;
  system?: string | null;
  subsystem?: string | null;
}

/**
 * `||` also passes over empty texts: by subsystem, a row with system "Engine" and subsystem "" is
 * labelled "Engine". The sorting works on the new array from `map`, highest count first.
 */
export const getSystemSubsystemWithDtcsAPI = rowSource(
  {
    path: (params) => `aggregation/active_dtcs_by_dtcinfo/${periodPath(params)}?`,
    keys: [...SYSTEM_KEYS, RETAIL, ...SPEC_FILTERS],
  },
  (rows: SystemRow[], { groupBy }) =>
    rows
      .map((row) => ({
        ...row,
        label: groupBy === 'subsystem' ? row.subsystem || row.system : row.system || row.subsystem,
      }))
      .sort((one, other) => other.dtc_count - one.dtc_count),
);
