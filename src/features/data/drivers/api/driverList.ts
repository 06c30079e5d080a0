/*
 * Reads drivers with one set of filters, either a single page or the whole list. fetchAllPages
 * gets three functions for this: one that requests a page, one that takes the drivers out of it
 * and one that tells whether it is the last.
 */
import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { fetchAllPages, type Paging } from '@/core/http/fetchAllPages';
import { getOwn } from '@/core/http/getOwn';
import { flag, ifAny } from '@/core/http/query';
import type { DriverRecord } from '@/core/records/driver';
import type { DriverListOptions } from '../types';

type Answer = ResponseEnvelope<{ drivers?: DriverRecord[] | null; paging?: Paging }>;

/** One page of drivers when `pnum` names it, or else all of them, with the paging of the last page. */
export async function getDriverListAPI(options: DriverListOptions & ConfigOverrides = {}) {
  const { accountId } = getConfig(options);

  async function fetchPage(pnum: number) {
    const query = {
      psize: options.psize ?? 100,
      account_id: ifAny(accountId),
      name: ifAny(options.name),
      aadhar: ifAny(options.aadhar),
      licence: ifAny(options.licence),
      blood_group: ifAny(options.bloodGroup),
      vehicle: ifAny(options.vehicle),
      get_vehicle_info: flag(options.getVehicleInfo),
      ext_driver_id: ifAny(options.extDriverId),
      sort: ifAny(options.sort),
      tags: ifAny(options.tags),
      onboarding: options.onboarding === 'all' ? undefined : ifAny(options.onboarding),
      pnum,
    };
    const { result } = await getOwn<Answer>('driver/get?', query, { as: options, without: 'account' });
    // An answer without a result has to fail, or it would pass for an account without drivers. A
    // result whose drivers are null is an empty page instead.
    if (!result) throw new Error('The answer holds no drivers');
    return result;
  }

  // With a pnum of 3, page 3 is requested and counts as the last. A pnum of 0 counts as none. A
  // page without paging also ends the list, since only an isLastPage of false asks for more.
  const { items, paging } = await fetchAllPages({
    fetchPage: (pnum) => fetchPage(options.pnum || pnum),
    itemsOf: ({ drivers }) => drivers ?? [],
    isLast: (page) => Boolean(options.pnum) || page.paging?.isLastPage !== false,
  });
  return { result: { drivers: items, paging } };
}
