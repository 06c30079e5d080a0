/*
 * Downloads the vehicle list under the filters given. VEHICLE_LIST_EXPORT lists the query keys in
 * the order in which they are sent, and urlOf runs each of them on the same parameters and
 * configuration. The builders defined here add what the shared ones lack: values where 0 counts,
 * keys that depend on another parameter, and sort orders.
 */
import { getConfig } from '@/core/config/configStore';
import { downloadFile } from '@/core/http/downloadFile';
import { getAtPath } from '@/core/store/path';
import {
  fixedKey,
  flagKey,
  key,
  type QueryKey,
  type SourceRequest,
  SPEC_FILTERS,
  unlessEmpty,
  urlOf,
  written,
  ZONES,
} from './queryKeys';
import type { DataSourceParams } from './types';

/** Also 0 and the empty text. */
const anyValue =
  (name: string, fallback?: number): QueryKey =>
  ({ [name]: value = fallback }) =>
    value === undefined || value === null ? [] : [[name, String(value)]];

/**
 * A truthy `lastLoc`, for example, writes both lastloc=true and drivers=true; otherwise none of
 * the keys runs.
 */
const when =
  (field: string, ...keys: QueryKey[]): QueryKey =>
  (params, config) =>
    params[field] ? keys.flatMap((queryKey) => queryKey(params, config)) : [];

/** Several entries follow each other with nothing between them. */
const sortKey =
  (name: string, field: string): QueryKey =>
  ({ [field]: sorting }) => {
    // Anything but an array counts as no sorting; the joined text is then empty and `written`
    // leaves the parameter out. A missing `isasc` means descending.
    const entries: { property: string; isasc?: boolean }[] = Array.isArray(sorting) ? sorting : [];
    return written(
      name,
      entries.map(({ property, isasc }) => `${property} ${isasc ? 'asc' : 'desc'}`).join(''),
    );
  };

/**
 * A text is sent whole, even when empty. From an object only its `vid` and `query` are taken,
 * where they have a value.
 */
const search: QueryKey = ({ query }) =>
  typeof query === 'string'
    ? [['query', query]]
    : ['vid', 'query'].flatMap((name) => written(name, getAtPath(query, name)));

/**
 * Some names can occur twice: with `obd` set, "health desc" is sent before the caller's own
 * sorting. `inside_hub` needs a fixed key for false because a flag key writes true or nothing.
 */
const VEHICLE_LIST_EXPORT: SourceRequest = {
  path: () => 'vehicle/list/export',
  keys: [
    anyValue('pnum', 1),
    anyValue('psize', 50),
    search,
    key('updatedafter', 'updatedAfter'),
    when('lastLoc', fixedKey('lastloc', true), fixedKey('drivers', true)),
    key('health'),
    ZONES,
    ...SPEC_FILTERS,
    key('near'),
    when('no_inside_hub', fixedKey('inside_hub', false)),
    flagKey('inside_hub'),
    anyValue('otv_tab'),
    key('inside_geofence_id', 'insideGeofenceId'),
    key('isEV'),
    key('max_dist'),
    when('obd', fixedKey('obd', true), fixedKey('sort', 'health desc')),
    sortKey('sort', 'sorting'),
    flagKey('fuel'),
    sortKey('msort', 'msort'),
    unlessEmpty(key('hubs')),
    unlessEmpty(key('exclude_hubs')),
    key('healths'),
    key('spec_ids'),
    key('specs'),
    ...['adblue', 'moving', 'algos_only', 'obd_odo', 'algo_issues'].map((name) => flagKey(name)),
    flagKey('get_account_names', 'getAccountNames'),
    key('states', 'state'),
    unlessEmpty(key('vids')),
    ...['only_owner', 'get_rudvalen_build', 'fuel_low_level', 'retail_only'].map((name) => flagKey(name)),
  ],
};

export async function exportVehicleListAPI(params: DataSourceParams) {
  const config = getConfig(params);
  return downloadFile(urlOf(VEHICLE_LIST_EXPORT, params, config), {
    token: config.token,
    accountId: config.accountId,
  });
}
