import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { usePagination } from '@/core/shared/usePagination';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useDriverSelectedListType } from '@/features/data/drivers/hooks/useDriverSelectedListType';
import { fetchUnverifiedDriverStart } from '@/features/data/drivers/state/unverifiedDriversList';
import { fetchDriversList } from '@/features/data/drivers/state/visionDriver';
import { ONBOARDING_FILTERS } from '@/features/data/drivers/types';

const PAGE_SIZE = 20;

/** Fetches the first page of the open list, again for another account, kind or name, and the later ones on demand. */
export function useDriverPages(name: string) {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const { selectedListType, isUnverifiedList } = useDriverSelectedListType();
  const key = isUnverifiedList ? 'unverifiedDriversList' : 'visionDriver';
  const loading = Boolean(useStateAtPath(`${key}.loading`));
  const hasFailed = Boolean(useStateAtPath(`${key}.error`));

  const fetchPage = (pnum: number) =>
    isUnverifiedList
      ? fetchUnverifiedDriverStart({ accound_id: accountId, psize: PAGE_SIZE, get_vehicle_info: true, pnum })
      : fetchDriversList({
          name,
          accountId,
          psize: PAGE_SIZE,
          getVehicleInfo: true,
          getFullResponse: true,
          pnum,
          onboarding: selectedListType ? ONBOARDING_FILTERS[selectedListType] : undefined,
          sort: ['__lastupdatetime desc'],
        });
  // Not the page after the stored ones: until a first page comes, the paging is that of the list before.
  const lastAsked = useRef(1);
  const { onEndReached: fetchNextPage } = usePagination({
    pagingKey: isUnverifiedList ? 'unverifiedDriversList.data.paging' : 'visionDriver.drivers.paging',
    actionOnEndReached: (pnum) => {
      lastAsked.current = pnum;
      return fetchPage(pnum);
    },
  });
  const refresh = () => {
    lastAsked.current = 1;
    dispatch(fetchPage(1));
  };
  const tryAgain = () => void dispatch(fetchPage(lastAsked.current));

  const start = useEffectEvent((_query: unknown[]) => refresh());
  // Before the first paint, which would show the rows of the list that was open before.
  useLayoutEffect(() => start([accountId, selectedListType, name]), [accountId, selectedListType, name]);

  return {
    loading,
    refresh,
    fetchNextPage,
    /** Given after a failed request only; repeats that page. */
    tryAgain: hasFailed ? tryAgain : undefined,
  };
}
