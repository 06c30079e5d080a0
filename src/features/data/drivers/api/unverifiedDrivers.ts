import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { fetchAllPages } from '@/core/http/fetchAllPages';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { pathOf } from '@/core/http/pathOf';
import { flag, ifAny, withQuery } from '@/core/http/query';
import type { UnverifiedDriverPage, UnverifiedListOptions, UnverifiedPageOptions } from '../types';

type Answer = ResponseEnvelope<UnverifiedDriverPage>;

/** One page of sightings. The paging tells the total even for a page past the end. */
export async function getUnverifiedDriversPageAPI(
  options: UnverifiedPageOptions & ConfigOverrides,
): Promise<UnverifiedDriverPage> {
  const { baseUrl, token, accountId } = getConfig(options);
  const url = withQuery(`${baseUrl}unverified_driver/get?`, {
    account_id: options.accound_id || accountId,
    get_vehicle_info: flag(options.get_vehicle_info),
    pnum: options.pnum ?? 1,
    psize: options.psize ?? 20,
  });
  return requireSuccess(await httpGet<Answer>(url, { token, accountId })).result ?? {};
}

/** The pages as they came: one, or with `getAllDrivers` and no `pnum` all of them. */
export async function getUnverifiedDrivers(options: UnverifiedListOptions & ConfigOverrides = {}) {
  const { baseUrl, token, accountId } = getConfig(options);
  const { items } = await fetchAllPages({
    async fetchPage(pnum) {
      const url = withQuery(`${baseUrl}unverified_driver/get?`, {
        psize: options.psize ?? 100,
        account_id: ifAny(accountId),
        vehicle_id: ifAny(options.vehicle),
        get_vehicle_info: flag(options.getVehicleInfo),
        pnum: options.pnum || pnum,
      });
      return requireSuccess(await httpGet<Answer>(url, { token })).result ?? {};
    },
    itemsOf: (page: UnverifiedDriverPage) => [page],
    isLast: ({ paging }) => !options.getAllDrivers || Boolean(options.pnum) || paging?.isLastPage !== false,
  });
  return { result: items };
}

interface Verification extends ConfigOverrides {
  driverId?: string;
  unverifiedDriverId?: string;
  dayTimestamp?: number;
}

/** Tells the back end whose face a sighting shows. */
export async function verifyUnverifiedDriverAPI(options: Verification) {
  const { driverId, unverifiedDriverId, dayTimestamp } = options;
  if (!driverId) throw new Error('Driver ID is required');
  if (!unverifiedDriverId) throw new Error('Unverified Driver ID is required');
  const { baseUrl, token, accountId } = getConfig(options);
  return requireSuccess(
    await httpPost<ResponseEnvelope>(baseUrl + pathOf`unverified_driver/${unverifiedDriverId}/verify?`, {
      token,
      accountId,
      body: { driver_id: driverId, acc_id: accountId, day_timestamp: dayTimestamp },
    }),
  );
}
