import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { DeviceCount } from '../types';

export async function getDevicesCount({ accountId }: { accountId: string }, signal?: AbortSignal) {
  return getOwn<ResponseEnvelope<DeviceCount | null>>(
    pathOf`idevice/accountwise/${accountId}/count?&lang=en`,
    {},
    { as: { accountId }, signal },
  );
}
