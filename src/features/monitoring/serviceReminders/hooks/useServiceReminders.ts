/*
 * Fetches the reminder list page by page and gives the list component its data, flags and
 * handlers. A change of status or scope fetches page 1 again, while scrolling to the end asks for
 * later pages. The records and flags live in the store, so this hook only dispatches requests and
 * reads the outcome.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { usePagination } from '@/core/shared/usePagination';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getServiceRemindersCount, getServiceRemindersList } from '../state/reminders';
import { STATUSES, type StatusSelection } from '../statuses';
import { useReminderScope } from './useReminderScope';

const PAGE_SIZE = 10;

export function useServiceReminders({ filters, setFilters }: StatusSelection) {
  const dispatch = useDispatch();
  const { listOptions, countOptions, scopeKey } = useReminderScope();
  const serviceRemindersList = useStateAtPath('servicereminders.servicereminders.reminders');
  const isEitherLoading = useStateAtPath('servicereminders.loading');
  // Unset only until the first request goes out, for which the empty state must not flash.
  const isListLoading = useStateAtPath('servicereminders.listLoading') ?? true;

  // An empty selection asks for the statuses in STATUSES. Joining them gives a text that the
  // effect can compare by value.
  const status = (filters.length > 0 ? filters : STATUSES).join(',');
  // Page 1 replaces the held list, and later pages ask to be appended: pnum 3 sends concat true.
  const page = (pnum: number) =>
    getServiceRemindersList({ ...listOptions, pnum, psize: PAGE_SIZE, status, concat: pnum > 1 });

  // The effect event sees the latest options without being a dependency, so new option objects on
  // a render do not cause a fetch.
  const fetchFirstPage = useEffectEvent(() => void dispatch(page(1)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: these say when the list is out of date
  useEffect(() => fetchFirstPage(), [status, scopeKey]);

  const reload = () => {
    dispatch(page(1));
    dispatch(getServiceRemindersCount(countOptions));
  };
  const { onEndReached, tryAgain } = usePagination({
    pagingKey: 'servicereminders.servicereminders.paging',
    loadingKey: 'servicereminders.listLoading',
    actionOnEndReached: page,
    reload,
  });

  function reloadListHandler() {
    // Emptying the selection fetches the first page by itself.
    if (filters.length > 0) setFilters([]);
    else dispatch(page(1));
    dispatch(getServiceRemindersCount(countOptions));
  }

  return {
    serviceRemindersList,
    onEndReached,
    reloadListHandler,
    tryAgain,
    loading: isEitherLoading || isListLoading,
    hasFailed: useStateAtPath('servicereminders.hasListFailed') ?? false,
  };
}
