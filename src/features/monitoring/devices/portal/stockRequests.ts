import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import { flag, ifAny } from '@/core/http/query';
import { deviceListQuery, type Idevice } from '../api/getIdeviceList';
import { read } from '../api/read';
import type { AvailabilityOptions, FilteredListOptions } from '../types';

export async function getIdeviceAvailabilityCountAPI(options: AvailabilityOptions = {}) {
  const { result } = await read<ResponseEnvelope>('idevice/getIdeviceAvailabilityCount', options, {
    deployed: options.deployed,
    availability_status_reasons: ifAny(options.availability_status_reasons),
    availability_stm_m66: ifAny(options.availability_stm_m66),
  });
  return result;
}

type FilteredListAnswer = ResponseEnvelope<{ idevices?: Idevice[] | null; paging?: Paging | null } | null>;

export function getFilteredIdeviceListAPI(options: FilteredListOptions = {}) {
  const config = getConfig();
  const accountId = options.noAccount ? null : options.accountId || config.accountId || config.account?.id;
  return read<FilteredListAnswer>(
    'idevice/listV3',
    { ...options, accountId },
    {
      ...deviceListQuery(options),
      availability_stm_m66: ifAny(options.availability_stm_m66),
      tv: ifAny(options.m66),
      model: ifAny(options.model?.trim()),
      spec_ids: ifAny(options.spec_ids?.trim()),
      get_extra_info: flag(options.getExtraInfo),
    },
  );
}
