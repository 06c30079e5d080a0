/*
 * Asks how many subscriptions there are in each status, and drops the nulls from the answer.
 */
import { getConfig } from '@/core/config/configStore';
import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { ifSet } from '@/core/http/query';
import type { CountQuery, SubscriptionStatusCount } from '../types';

export async function getSubscriptionCount(query: CountQuery, signal?: AbortSignal) {
  // The query's own account and the one that `getConfig` derives from the query go out as two
  // separate parameters, and may differ.
  const answer = await getOwn<ResponseEnvelope<SubscriptionStatusCount[] | null>>(
    'subscription/item/aggregation/count_by_status?',
    { account_ids: ifSet(query.accountId), accounts_with_access: ifSet(getConfig(query).accountId) },
    { as: query, signal },
  );
  return { ...answer, result: dropNulls(answer.result) };
}
