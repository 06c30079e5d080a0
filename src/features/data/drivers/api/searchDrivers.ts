import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import { httpGet } from '@/core/http/httpGet';
import { flag, ifAny, withQuery } from '@/core/http/query';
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
  const { baseUrl, token, accountId } = getConfig();
  const url = withQuery(`${baseUrl}driver/get`, {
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
  });
  const { result } = requireSuccess(
    await httpGet<ResponseEnvelope<{ drivers?: DriverRecord[]; paging?: Paging }>>(url, { token }),
  );
  const list = result?.drivers ?? [];
  return options.getFullResponse ? { list, paging: result?.paging } : list;
}
