/*
 * Fetches the reminder counts on mount and whenever the scope key changes, and returns the counts
 * held in the store. The key decides when to ask; the effect event supplies the options of the
 * latest render.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getServiceRemindersCount } from '../state/reminders';
import { useReminderScope } from './useReminderScope';

export function useServiceRemindersCount() {
  const dispatch = useDispatch();
  const { countOptions, scopeKey } = useReminderScope();
  const fetchCounts = useEffectEvent(() => void dispatch(getServiceRemindersCount(countOptions)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key says when the counts are out of date
  useEffect(() => fetchCounts(), [scopeKey]);
  return { remindersCount: useStateAtPath('servicereminders.count') };
}
