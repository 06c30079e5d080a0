/*
 * Fetches one page of the drivers that match the given filters and returns it in one of two
 * shapes. With getFullResponse the caller gets the list and its paging, otherwise the bare array,
 * and the overloads tie each shape to that option for the type checker.
 */
import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import { getOwn } from '@/core/http/getOwn';
import { flag, ifAny } from '@/core/http/query';
import type { DriverRecord } from '@/core/records/driver';
import type { DriverPage, DriverSearchOptions } from '../types';

/** One page of drivers. The paging tells the total even for a page past the end. */
export function searchDriversAPI(
  options: DriverSearchOptions & { getFullResponse: true },
): Promise<DriverPage>;
export function searchDriversAPI(options?: DriverSearchOptions): Promise<DriverRecord[]>;
export async function searchDriversAPI(
  options: DriverSearchOptions & { getFullResponse?: boolean } = {},
): Promise<DriverPage | DriverRecord[]> {
  // An account in the options wins over the configured one, and an empty one counts as not given.
  // In the same way a pnum of 0 becomes page 1.
  const { accountId } = getConfig();
  const { result } = await getOwn<ResponseEnvelope<{ drivers?: DriverRecord[]; paging?: Paging }>>(
    'driver/get',
    {
      psize: options.psize ?? 100,
      account_id: ifAny(options.accountId || accountId),
      name: ifAny(options.name),
      aadhar: ifAny(options.aadhar),
      licence: ifAny(options.licence),
      licence_number: ifAny(options.licenceNumber),
      phone: ifAny(options.phone),
      blood_group: ifAny(options.bloodGroup),
      vehicle: ifAny(options.vehicle),
      get_vehicle_info: flag(options.getVehicleInfo),
      sort: ifAny(options.sort),
      tags: ifAny(options.tags),
      onboarding: ifAny(options.onboarding),
      pnum: options.pnum || 1,
    },
    { without: 'account' },
  );
  // A missing result gives an empty list here, whereas getDriverListAPI throws.
  const list = result?.drivers ?? [];
  return options.getFullResponse ? { list, paging: result?.paging } : list;
}
