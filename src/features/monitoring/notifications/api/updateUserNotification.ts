import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import type { UserNotificationUpdate } from '../types';

interface Options {
  /** The current one unless given. */
  accountId?: string;
  body: UserNotificationUpdate;
}

export async function updateUserNotification(options: Options) {
  const { baseUrl, token, accountId } = getConfig({ accountId: options.accountId });
  const url = `${baseUrl}alertconfigV2/updateusernotification?`;
  return requireSuccess(await httpPost<ResponseEnvelope>(url, { token, accountId, body: options.body }));
}
