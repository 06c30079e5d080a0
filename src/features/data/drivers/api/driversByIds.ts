import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { flag, ifAny, withQuery } from '@/core/http/query';
import type { DriverRecord } from '@/core/records/driver';

interface Options extends Pick<ConfigOverrides, 'token' | 'baseUrl'> {
  driverIds?: readonly string[];
  getVehicleInfo?: boolean;
  signal?: AbortSignal;
}

async function getByIds(kind: string, options: Options) {
  const { baseUrl, token } = getConfig(options);
  const url = withQuery(`${baseUrl}${kind}/getbyids?`, {
    ids: ifAny(options.driverIds),
    get_vehicle_info: flag(options.getVehicleInfo),
  });
  return requireSuccess(
    await httpGet<ResponseEnvelope<DriverRecord[]>>(url, { token, signal: options.signal }),
  );
}

export const getDriversByIdsAPI = (options: Options) => getByIds('driver', options);

/** Faces that a camera recorded and that match no registered driver. */
export const getUnverifiedDriversByIdsAPI = (options: Options) => getByIds('unverified_driver', options);
