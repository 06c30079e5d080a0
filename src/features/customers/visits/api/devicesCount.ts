import { getConfig } from '@/core/config/configStore';
import { isSuccess, type ResponseEnvelope } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import type { DeviceCount } from '../types';

/** Gives nothing when it fails, for whatever reason. */
export async function getDevicesCount({ accountId }: { accountId: string }, signal?: AbortSignal) {
  const { baseUrl, token } = getConfig();
  const url = baseUrl + pathOf`idevice/accountwise/${accountId}/count?&lang=en`;
  const answer = await httpGet<ResponseEnvelope<DeviceCount | null>>(url, { token, accountId, signal }).catch(
    () => undefined,
  );
  return isSuccess(answer) ? answer : undefined;
}
