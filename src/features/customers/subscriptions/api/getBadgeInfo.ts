/*
 * Fetches the reminders of one account and passes its answer on with the nulls dropped from the
 * result.
 */
import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';

type Answer = ResponseEnvelope<BadgeInfoRecord[] | null>;

/** The reminders about an account's subscriptions. */
export async function getBadgeInfoAPI({
  signal,
  timeout,
  ...as
}: ConfigOverrides & { signal?: AbortSignal; timeout?: number } = {}) {
  // `as` holds whatever the caller gave besides `signal` and `timeout`. It decides both the
  // account in the path and the identity of the request, so the two can't drift apart.
  const { accountId } = getConfig(as);
  const answer = await getOwn<Answer>(
    pathOf`account/get_badge_info/${accountId ?? ''}`,
    {},
    { as, signal, timeout },
  );
  return { ...answer, result: dropNulls(answer.result) };
}
