import { WAIT_LIMIT } from '@/core/http/limits';
import { poll } from '@/core/http/poll';
import { getBadgeInfoAPI } from '@/features/customers/subscriptions/api/getBadgeInfo';

const LOOK_UP_LIMIT = 10_000;
const LOOK_UP_INTERVAL = 3000;

/**
 * Whether the gateway has taken the money although the checkout was closed or lost its answer; nothing if nobody could
 * tell. It asks again for a while, since the outage that lost the answer may strike the first look-ups too, and once more
 * after that: a phone may have slept meanwhile.
 */
export function isPaymentOngoing(accountId: string | null | undefined): Promise<boolean | undefined> {
  const end = Date.now() + WAIT_LIMIT;
  let isLast = false;
  const lookUp = () => {
    isLast = Date.now() > end;
    return getBadgeInfoAPI({ accountId, timeout: LOOK_UP_LIMIT }).then(
      ({ result }) => Boolean(result?.[0]?.ongoing_payment),
      () => undefined,
    );
  };
  return poll(lookUp, { every: LOOK_UP_INTERVAL, isOver: () => isLast });
}
