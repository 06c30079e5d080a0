/*
 * Looks up drivers by their IDs, registered ones and recorded faces alike, with one query for
 * both.
 */
import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { flag, ifAny } from '@/core/http/query';
import type { DriverRecord } from '@/core/records/driver';

interface Options extends Pick<ConfigOverrides, 'token' | 'baseUrl'> {
  driverIds?: readonly string[];
  getVehicleInfo?: boolean;
  signal?: AbortSignal;
}

/**
 * The kind is the first part of the path, so "driver" gives "driver/getbyids?". The answer is a
 * list even for a single ID, which is why findDriver takes its first entry.
 */
async function getByIds(kind: string, options: Options) {
  return getOwn<ResponseEnvelope<DriverRecord[]>>(
    `${kind}/getbyids?`,
    {
      ids: ifAny(options.driverIds),
      get_vehicle_info: flag(options.getVehicleInfo),
    },
    { as: options, without: 'account', signal: options.signal },
  );
}

export const getDriversByIdsAPI = (options: Options) => getByIds('driver', options);

/** Faces that a camera recorded and that match no registered driver. */
export const getUnverifiedDriversByIdsAPI = (options: Options) => getByIds('unverified_driver', options);
