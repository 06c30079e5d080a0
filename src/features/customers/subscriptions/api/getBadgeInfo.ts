import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import type { BadgeInfoRecord } from '@/features/services/uiState/state/appUtils';

type Answer = ResponseEnvelope<BadgeInfoRecord[] | null>;

/** The reminders about an account's subscriptions. */
export async function getBadgeInfoAPI(options: ConfigOverrides & { signal?: AbortSignal } = {}) {
  const { baseUrl, token, accountId } = getConfig(options);
  const url = baseUrl + pathOf`account/get_badge_info/${accountId ?? ''}`;
  return requireSuccess(await httpGet<Answer>(url, { token, accountId, signal: options.signal }));
}
