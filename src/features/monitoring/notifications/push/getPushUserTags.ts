import type { Settings } from '@/core/env/settings';
import type { UserRecord } from '@/core/records/user';

/** In the order in which they are sent. */
export type PushUserTags = Record<string, string>;

export function getPushUserTags(user: UserRecord, { THIRD_PARTY, VERSION_NAME }: Settings): PushUserTags {
  const countryCode = String(user.phone_obj?.country_code ?? '');
  return {
    firstName: user.firstName || 'no-first-name',
    username: user.username || 'no-username',
    lastName: user.lastName || 'no-last-name',
    email: user.email || 'no-user-email',
    accountId: user.accountId || 'no-account-id',
    ...(user.phone_obj && { countryCode, phone: countryCode + (user.phone_obj.phone ?? '') }),
    ...(THIRD_PARTY === 'ortex' && { marsolv_client: 'ortex_app' }),
    appVersion: VERSION_NAME,
  };
}
