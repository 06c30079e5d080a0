import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';
import { ifAny } from '@/core/http/query';
import { read } from '../api/read';
import type { Fields, McCodeOptions, UpgradeLogOptions } from '../types';

export interface UpgradeLogsAnswer extends ResponseEnvelope<Fields[] | null> {
  paging?: Paging | null;
}

export const getIdeviceUpgradeLogsAPI = ({
  imei = '',
  sort = '__lastcreatedtime desc',
  psize = 10,
  pnum = 1,
  upgrade_status = ['success', 'aborted'],
  ...options
}: UpgradeLogOptions) =>
  read<UpgradeLogsAnswer>(pathOf`idevice/${imei}/upgradelogslistV2`, options, {
    sort,
    psize,
    pnum,
    upgrade_status: ifAny(upgrade_status),
  });

export async function updateIdeviceVersion(imei: string, body: Fields, options?: ConfigOverrides) {
  return postOwn<ResponseEnvelope>(pathOf`idevice/${imei}/upgradeV2`, body, { as: options });
}

/** The firmware that a kind of controller can run. */
export async function getIdeviceMcCodeApi(options: McCodeOptions) {
  const { result } = await read<ResponseEnvelope>('idevice/mc/code/listV2', options, {
    controller_type: ifAny(options.controller_type),
    device_type: ifAny(options.device_type),
    query: ifAny(options.query),
    psize: options.psize ?? 0,
    pnum: options.pnum ?? 0,
  });
  return result;
}
