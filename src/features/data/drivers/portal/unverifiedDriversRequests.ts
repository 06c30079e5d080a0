/*
 * Asks for unverified drivers page by page and returns whole pages, not a flat list of drivers, so
 * that each keeps its own `paging`.
 */
import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { fetchAllPages } from '@/core/http/fetchAllPages';
import { getOwn } from '@/core/http/getOwn';
import { flag, ifAny } from '@/core/http/query';
import type { Answer } from '../api/unverifiedDrivers';
import type { UnverifiedDriverPage, UnverifiedListOptions } from '../types';

/** The pages as they came: one, or with `getAllDrivers` and no `pnum` all of them. */
export async function getUnverifiedDrivers(options: UnverifiedListOptions & ConfigOverrides = {}) {
  const { accountId } = getConfig(options);
  const { items } = await fetchAllPages({
    async fetchPage(pnum) {
      // A `pnum` from the caller wins over the running number; 0 counts as none.
      const query = {
        psize: options.psize ?? 100,
        account_id: ifAny(accountId),
        vehicle_id: ifAny(options.vehicle),
        get_vehicle_info: flag(options.getVehicleInfo),
        pnum: options.pnum || pnum,
      };
      const request = { as: options, without: 'account' } as const;
      return (await getOwn<Answer>('unverified_driver/get?', query, request)).result ?? {};
    },
    itemsOf: (page: UnverifiedDriverPage) => [page],
    // The walk goes on only with `getAllDrivers`, without a `pnum`, and while `isLastPage` is
    // exactly `false`. A page without paging therefore ends it.
    isLast: ({ paging }) => !options.getAllDrivers || Boolean(options.pnum) || paging?.isLastPage !== false,
  });
  return { result: items };
}
