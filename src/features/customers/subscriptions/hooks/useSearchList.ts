import { useCallback, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { accountListQuery } from '../api/getSubscriptionList';
import { getRowLabel, hasRow, matchesSearch, PICKER_STATUSES, type PickerType } from '../pickerRows';
import { getSearchItems, selectSearchList } from '../state/subscriptions';
import { useTarget } from './useTarget';

/** Fetches the picker's rows, and narrows them by its chip and its search. */
export function useSearchList(type: PickerType) {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const { isGenset } = useTarget();
  const { data, loading, error, currentFilter } = useSelector(selectSearchList);
  const [searchText, setSearchText] = useState('');

  const load = useCallback(() => {
    if (!accountId) return;
    dispatch(
      getSearchItems({ ...accountListQuery(accountId), status: PICKER_STATUSES[type], targetExists: true }),
    );
  }, [accountId, type, dispatch]);
  // Before the first paint, which would show the rows of the dialog that was open last.
  useLayoutEffect(load, [load]);

  const searchList = (data ?? []).filter(
    (item) => hasRow(item, currentFilter) && matchesSearch(getRowLabel(item, isGenset), searchText),
  );
  return {
    searchList,
    searchLoading: loading,
    showEmptyImage: searchList.length === 0,
    /** Given after a failed request only. */
    tryAgain: error ? load : undefined,
    searchText,
    setSearchText,
  };
}
