import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';
import type { AppState } from '@/core/store/appState';
import { getAtPath } from '@/core/store/path';
import {
  setSubscriptionNotificationData,
  setSubscriptionStripVisbile,
} from '@/features/services/uiState/state/appUtils';
import { whenNoPhoneDialogIsOpen } from '@/platform/phoneDialogs';
import { applyPopupLimits } from '../popupLimits';
import { checkIfSeverityDue } from '../severity';
import { selectReminders } from '../state/reminders';
import { usePopupCount } from './usePopupCount';

export const POPUP_DURATION = 10_000;

/**
 * Shows the strip for each new list of reminders and, as often as its limits allow, opens the popup. If something covers
 * the screen, the popup waits.
 */
export function useReminderPopup(isInSight: boolean) {
  const dispatch = useDispatch();
  const store = useStore<AppState>();
  const reminders = useSelector(selectReminders);
  const { isRead, lastVisible, dayCount, updateLastVisible, updateDayCount, resetDayCount } = usePopupCount();
  const [isOpen, setOpen] = useState(false);
  const isCalledFor = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const endCountdown = () => {
    // A share sheet that has opened above the popup would be taken away instead.
    if (!getAtPath(store.getState(), 'payments.loading')) whenNoPhoneDialogIsOpen(() => setOpen(false));
    dispatch(setSubscriptionStripVisbile(true));
  };

  const openWithinLimits = useEffectEvent(() => {
    const now = Date.now();
    const { opens, isNewDay } = applyPopupLimits({ lastVisible, dayCount }, now);
    if (isNewDay) resetDayCount();
    if (!opens) return;
    updateLastVisible(now);
    updateDayCount(isNewDay ? 1 : (dayCount ?? 0) + 1);
    setOpen(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(endCountdown, POPUP_DURATION);
  });

  /** Tells whether the list calls for the popup. */
  const decide = useEffectEvent((first: BadgeInfoRecord) => {
    dispatch(setSubscriptionNotificationData(first));
    const isStripOnly = Boolean(first.customer_staff || first.ongoing_payment);
    const isDue = reminders.some(({ severity }) => checkIfSeverityDue(severity));
    if (isStripOnly || isDue) dispatch(setSubscriptionStripVisbile(true));
    return isDue && !isStripOnly;
  });

  useEffect(() => {
    const [first] = reminders;
    if (!first) dispatch(setSubscriptionStripVisbile(false));
    isCalledFor.current = first !== undefined && isRead && decide(first);
    // Close the popup of the account before: it would ask this one to pay.
    if (!isCalledFor.current) {
      clearTimeout(timer.current);
      setOpen(false);
    }
  }, [reminders, isRead, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list is an occasion too
  useEffect(() => {
    if (!isInSight || !isCalledFor.current) return;
    isCalledFor.current = false;
    openWithinLimits();
  }, [isInSight, reminders, isRead]);

  useEffect(() => () => clearTimeout(timer.current), []);

  return { reminder: reminders[0], isOpen, close: () => setOpen(false) };
}
