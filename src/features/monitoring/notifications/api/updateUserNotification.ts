/*
 * Posts a change to a user's notification settings, under the given account, and resolves to the
 * envelope that the back end answers with.
 */
import type { ResponseEnvelope } from '@/core/http/envelope';
import { postOwn } from '@/core/http/postOwn';
import type { UserNotificationUpdate } from '../types';

interface Options {
  /** The current one unless given. */
  accountId?: string;
  body: UserNotificationUpdate;
}

export async function updateUserNotification(options: Options) {
  return postOwn<ResponseEnvelope>('alertconfigV2/updateusernotification', options.body, {
    as: { accountId: options.accountId },
  });
}
