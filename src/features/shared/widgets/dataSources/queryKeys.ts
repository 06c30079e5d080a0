import type { ConfigRecord } from '@/core/config/configStore';
import { pathOf } from '@/core/http/pathOf';
import { type QueryEntry, withQuery } from '@/core/http/query';
import type { DataSourceParams } from './types';

/** What one line of a source's table writes into the query: nothing, one entry or several. */
export type QueryKey = (params: DataSourceParams, config: ConfigRecord) => QueryEntry[];

export const written = (name: string, value: unknown): QueryEntry[] => (value ? [[name, String(value)]] : []);

/** A parameter under the back end's name for it, when it has a value. */
export const key =
  (name: string, field = name, fallback?: unknown): QueryKey =>
  ({ [field]: value = fallback }) =>
    written(name, value);

export const flagKey =
  (name: string, field = name, fallback = false): QueryKey =>
  ({ [field]: value = fallback }) =>
    written(name, Boolean(value));

/** A list of ids. An empty one is written as an empty value. */
export const listKey =
  (name: string, field: string, fallback?: readonly never[]): QueryKey =>
  ({ [field]: value = fallback }) => {
    if (value && !Array.isArray(value)) throw new TypeError(`${field} must be a list`);
    return written(name, value);
  };

export const unlessEmpty =
  (queryKey: QueryKey): QueryKey =>
  (params, config) =>
    queryKey(params, config).filter(([, value]) => value !== '');

export const fixedKey =
  (name: string, value: string | boolean): QueryKey =>
  () => [[name, value]];

export const SPECS = [key('spec_ids', 'specId'), listKey('spec_ids', 'specIds')];
export const VEHICLES = [key('vehicle_ids', 'vehicleId'), listKey('vehicle_ids', 'vehicleIds')];
export const ACCOUNTS = unlessEmpty(listKey('account_ids', 'accountIds'));
export const WITH_ACCESS: QueryKey = ({ accountsWithAccess }, { accountId }) =>
  written('accounts_with_access', accountsWithAccess && accountId);
export const SECONDARY = flagKey('__read_from_secondary', 'readFromSecondary', true);
export const GROUP = key('grp', 'groupId');
export const LIMIT = key('limit', 'limit', 5);
export const SEVERITY = key('code_severity', 'health');
export const ZONES = key('zones');
export const RETAIL = flagKey('retail_only');
/** "emmission" is the back end's spelling. */
export const SPEC_FILTERS = ['spec_emmission', 'spec_category', 'spec_platform', 'spec_model'].map((name) =>
  key(name),
);
export const GRACE_PERIOD: QueryKey = ({ in_grace_period = false }) =>
  typeof in_grace_period === 'boolean' ? [['in_grace_period', in_grace_period]] : [];
export const SYSTEM_LEVEL = key('group_by', 'groupBy', 'system');

/** An endpoint with its query keys. Each has an order of its own. */
export interface SourceRequest {
  path: (params: DataSourceParams) => string;
  keys: readonly QueryKey[];
}

export function periodPath({ startTime, endTime }: DataSourceParams): string {
  if (!startTime || !endTime) throw new Error('Invalid date range');
  return pathOf`${String(startTime)}/${String(endTime)}`;
}

export const urlOf = (
  { path, keys }: SourceRequest,
  params: DataSourceParams,
  config: ConfigRecord,
): string =>
  withQuery(
    config.baseUrl + path(params),
    keys.flatMap((queryKey) => queryKey(params, config)),
  );
