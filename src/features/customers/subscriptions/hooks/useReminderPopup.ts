import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';
import type { AppState } from '@/core/store/appState';
import { getAtPath } from '@/core/store/path';
import {
  setSubscriptionNotificationData,
  setSubscriptionStripVisbile,
} from '@/features/services/uiState/state/appUtils';
import { applyPopupLimits } from '../popupLimits';
import { checkIfSeverityDue } from '../severity';
import { selectReminders } from '../state/reminders';
import { usePopupCount } from './usePopupCount';

export const POPUP_DURATION = 10_000;

/** Turns each new list of reminders into the strip and, within its limits and while nothing covers the caller, the popup. */
export function useReminderPopup(isInSight: () => boolean) {
  const dispatch = useDispatch();
  const store = useStore<AppState>();
  const reminders = useSelector(selectReminders);
  const { isRead, lastVisible, dayCount, updateLastVisible, updateDayCount, resetDayCount } = usePopupCount();
  const [isOpen, setOpen] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const endCountdown = () => {
    const state = store.getState();
    if (!getAtPath(state, 'payments.loading')) setOpen(false);
    // Without reminders the strip would show the record of the account before.
    if (selectReminders(state).length > 0) dispatch(setSubscriptionStripVisbile(true));
  };

  const openWithinLimits = () => {
    const now = Date.now();
    const { opens, isNewDay } = applyPopupLimits({ lastVisible, dayCount }, now);
    if (isNewDay) resetDayCount();
    if (!opens) return;
    updateLastVisible(now);
    updateDayCount(isNewDay ? 1 : (dayCount ?? 0) + 1);
    setOpen(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(endCountdown, POPUP_DURATION);
  };

  const decide = useEffectEvent((first: BadgeInfoRecord) => {
    dispatch(setSubscriptionNotificationData(first));
    const isStripOnly = Boolean(first.customer_staff || first.ongoing_payment);
    if (!isStripOnly && !reminders.some(({ severity }) => checkIfSeverityDue(severity))) return;
    dispatch(setSubscriptionStripVisbile(true));
    if (!isStripOnly && isInSight()) openWithinLimits();
  });

  useEffect(() => {
    const [first] = reminders;
    if (!first) dispatch(setSubscriptionStripVisbile(false));
    else if (isRead) decide(first);
  }, [reminders, isRead, dispatch]);

  useEffect(() => () => clearTimeout(timer.current), []);

  return { reminder: reminders[0], isOpen, close: () => setOpen(false) };
}
