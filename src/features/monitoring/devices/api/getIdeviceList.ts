/*
 * Fetches one page of an account's devices, narrowed by the given filters. `deviceListQuery`
 * builds the shared part of the query, including the fixed flags for extra details, and
 * `getIdeviceListAPI` adds the filters that are its own. The answer is returned as it comes, with
 * its paging.
 */
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { flag, ifAny, ifSet } from '@/core/http/query';
import type { DeviceFilters } from '../types';

/** A tracker or a camera. */
export interface Idevice {
  id: string;
  /** A camera's serial number stands here too. */
  imei?: string | null;
  /** The vehicle that it is attached to. */
  vid?: string | null;
}

export interface IdeviceListOptions extends DeviceFilters {
  model?: readonly string[];
  /** Milliseconds; none unless given. */
  timeout?: number;
}

/**
 * `idevices` may be null or missing, so callers need a fallback such as `?? []`.
 */
interface IdeviceListAnswer extends ResponseEnvelope {
  idevices?: Idevice[] | null;
  paging?: { pnum?: number; psize?: number; total?: number };
}

/** What both lists of devices are asked for alike. */
export const deviceListQuery = (options: DeviceFilters) => ({
  psize: ifSet(options.psize ?? 25),
  pnum: ifSet(options.pnum ?? 1),
  status: ifAny(options.status),
  query: ifAny(options.query),
  vid: ifAny(options.vid),
  otv_tab: options.otv_tab,
  availability_status_reasons: ifAny(options.availability_status_reasons),
  manufacturing_batches: ifAny(options.manufacturing_batches),
  stm: ifAny(options.stm),
  account_id: ifAny(options.accountId),
  showall: flag(options.showall),
  getUserInfo: true,
  valid_marsolv_device: true,
  get_connected_entity_info: true,
  activation_info: true,
  lastloc: true,
  getvehicleInfo: true,
  get_spec_info: true,
  lang: 'en',
});

/**
 * Without options this asks for page 1 with 25 devices; `{ query: '86', psize: 10 }` asks for the
 * first 10 matches.
 */
export async function getIdeviceListAPI(options: IdeviceListOptions = {}): Promise<IdeviceListAnswer> {
  // These two steer the request itself and stay out of the query.
  const { signal, timeout } = options;
  return getOwn<IdeviceListAnswer>(
    'idevice/listV2?',
    {
      ...deviceListQuery(options),
      m66: ifAny(options.m66),
      model: ifAny(options.model),
    },
    { as: options, signal, timeout },
  );
}
