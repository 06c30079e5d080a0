import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { ifSet } from '@/core/http/query';
import type { CountQuery, SubscriptionStatusCount } from '../types';

type Answer = ResponseEnvelope<SubscriptionStatusCount[] | null>;

export async function getSubscriptionCount(query: CountQuery, signal?: AbortSignal): Promise<Answer> {
  return getOwn<Answer>(
    'subscription/item/aggregation/count_by_status?',
    { account_ids: ifSet(query.accountId), accounts_with_access: ifSet(getConfig(query).accountId) },
    { as: query, signal },
  );
}
