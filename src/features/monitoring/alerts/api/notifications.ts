/*
 * Fetches a page of notifications with filters taken from the options. The same options also serve
 * as configuration overrides, so the default user and the request itself follow the same
 * configuration.
 */
import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { flag, ifAny, ifSet } from '@/core/http/query';
import type { NotificationPage, NotificationQuery } from '../types';

interface Options extends NotificationQuery, Omit<ConfigOverrides, 'storage'> {
  /** Gives a refusal back instead of throwing it. */
  noThrow?: boolean;
  signal?: AbortSignal;
}

/** One page of notifications: those of the signed-in user, unless users are named. */
export async function getNotificationsAPI(options: Options) {
  // Must read the configuration with the overrides, or the default user_id could belong to another
  // user than the one the request is made as.
  const { user } = getConfig(options);
  // Pairs instead of an object, because not_id is listed twice and an object would keep just one
  // of them. A page number of 0 falls back to 1, and a missing page size to 20.
  const answer = await getOwn<ResponseEnvelope<NotificationPage>>(
    'notification/get?',
    [
      ['account_id', ifSet(options.accountFilter)],
      ['user_id', ifAny(options.users) ?? ifSet(user?.id)],
      ['psize', ifSet(options.psize ?? 20)],
      ['notification_type', ifAny(options.notificationTypes)],
      ['subtype', ifAny(options.subtypes)],
      ['acc_ids', ifAny(options.accountIds)],
      ['type', ifAny(options.types)],
      ['vehicle_ids', ifAny(options.vehicles)],
      ['end_time', ifSet(options.endTime)],
      ['start_time', ifSet(options.startTime)],
      ['push_opened', flag(options.pushOpened || options.push_opened)],
      ['not_id', ifSet(options.not_id)],
      ['not_id', ifSet(options.notificationId)],
      ['sort', ifSet(options.sort)],
      ['pnum', options.pnum || 1],
    ],
    { as: options, signal: options.signal, takesRefusal: true },
  );
  // With noThrow the caller has to check the envelope itself, as a refusal arrives like any other
  // answer.
  return options.noThrow ? answer : requireSuccess(answer);
}
