import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { searchDriversAPI } from '@/features/data/drivers/api/searchDrivers';
import { getUnverifiedDriversPageAPI } from '@/features/data/drivers/api/unverifiedDrivers';
import { type DriverListType, ONBOARDING_FILTERS } from '@/features/data/drivers/types';

/** Beyond the end of any list, so that only the total travels. */
const NO_RECORDS = { pnum: 100_001, psize: 1 };

async function countDrivers(type: DriverListType, accountId?: string | null) {
  const { paging } = await (type === 'unverified'
    ? getUnverifiedDriversPageAPI({ ...NO_RECORDS, accound_id: accountId })
    : searchDriversAPI({
        ...NO_RECORDS,
        accountId,
        getFullResponse: true,
        onboarding: ONBOARDING_FILTERS[type],
      }));
  return paging?.total ?? 0;
}

/** How many drivers of a kind the account has, asked anew on every focus. */
export function useDriverCount({ type }: { type: DriverListType }) {
  const accountId = useCurrentAccountIdInConfig();
  const [count, setCount] = useState<number | 'failed'>();
  const latest = useRef(0);

  const load = useCallback(() => {
    latest.current += 1;
    const turn = latest.current;
    setCount(undefined);
    void countDrivers(type, accountId)
      .catch(() => 'failed' as const)
      .then((outcome) => turn === latest.current && setCount(outcome));
  }, [type, accountId]);
  useFocusEffect(load);

  return {
    /** Unset until it is known. */
    count: count === 'failed' ? undefined : count,
    /** Given after a failed request only. */
    tryAgain: count === 'failed' ? load : undefined,
  };
}
