import { getConfig } from '@/core/config/configStore';
import { requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { ifSet, withQuery } from '@/core/http/query';
import type { GeofenceListAnswer, GeofenceListFilters, GeofenceTypesAnswer } from '../types';

export async function getGeofenceListAPI(filters: GeofenceListFilters = {}, signal?: AbortSignal) {
  const { psize = 50, pnum = 1, otv_tab, query } = filters;
  const { baseUrl, token, accountId } = getConfig();
  const url = withQuery(`${baseUrl}geofence/listV2`, {
    psize: ifSet(psize),
    pnum: ifSet(pnum),
    otv_tab,
    query: query || '*',
    acc_id: String(filters.accountId || accountId),
  });
  return requireSuccess(await httpGet<GeofenceListAnswer>(url, { token, signal }));
}

export async function getGeofenceTypesAPI(
  filters: Pick<GeofenceListFilters, 'accountId'> = {},
  signal?: AbortSignal,
) {
  const { baseUrl, token, accountId } = getConfig();
  const url = withQuery(`${baseUrl}geofence/getTypes`, { acc_id: String(filters.accountId || accountId) });
  return requireSuccess(await httpGet<GeofenceTypesAnswer>(url, { token, signal }));
}
