import { getConfig } from '@/core/config/configStore';
import { dropNulls } from '@/core/http/dropNulls';
import { getOwn } from '@/core/http/getOwn';
import type { GetOptions } from '@/core/http/httpGet';
import { ifSet } from '@/core/http/query';
import type { GeofenceListAnswer, GeofenceListFilters, GeofenceTypesAnswer } from '../types';

export async function getGeofenceListAPI(
  filters: GeofenceListFilters = {},
  options: Pick<GetOptions, 'signal' | 'timeout'> = {},
) {
  const { psize = 50, pnum = 1, otv_tab, query } = filters;
  const { accountId } = getConfig();
  const answer = await getOwn<GeofenceListAnswer>(
    'geofence/listV2',
    {
      psize: ifSet(psize),
      pnum: ifSet(pnum),
      otv_tab,
      query: query || '*',
      acc_id: String(filters.accountId || accountId),
    },
    { without: 'account', ...options },
  );
  const gf = dropNulls(answer.gf)?.map((fence) => ({ ...fence, points: dropNulls(fence.points) }));
  return { ...answer, gf };
}

export async function getGeofenceTypesAPI(
  filters: Pick<GeofenceListFilters, 'accountId'> = {},
  signal?: AbortSignal,
) {
  const { accountId } = getConfig();
  return getOwn<GeofenceTypesAnswer>(
    'geofence/getTypes',
    { acc_id: String(filters.accountId || accountId) },
    { without: 'account', signal },
  );
}
