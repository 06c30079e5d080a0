import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { ifSet, withQuery } from '@/core/http/query';
import type { CountQuery, SubscriptionStatusCount } from '../types';

type Answer = ResponseEnvelope<SubscriptionStatusCount[] | null>;

export async function getSubscriptionCount(query: CountQuery, signal?: AbortSignal): Promise<Answer> {
  const { baseUrl, token, accountId } = getConfig(query);
  const url = withQuery(`${baseUrl}subscription/item/aggregation/count_by_status?`, {
    account_ids: ifSet(query.accountId),
    accounts_with_access: ifSet(accountId),
  });
  return requireSuccess(await httpGet<Answer>(url, { token, accountId: query.accountId, signal }));
}
