import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useAccessConfig, useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useReminderPopup } from '@/features/customers/subscriptions/hooks/useReminderPopup';
import { getUpfrontReminders } from '@/features/customers/subscriptions/state/reminders';
import { LazyReminderSheet } from './LazyReminderSheet';

/** Belongs to the vehicle list. It fetches the account's reminders, for the strip too, and pops the first one up. */
export function SubscriptionModal() {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const count = useRoute<RouteProp<RouteParamList, 'VehicleScreen'>>().params?.count;
  const isBannerHidden = Boolean(useAccessConfig()?.hide_subscription_banner);
  const isSessionExpired = useStateAtPath('appUtils.isSessionExpired');
  const changes = useStateAtPath('subscriptions.changes');
  const { reminder, isOpen, close } = useReminderPopup(useIsFocused());

  // biome-ignore lint/correctness/useExhaustiveDependencies: `count` changes when the same account is picked again, and what was cancelled needs no reminder
  useEffect(() => {
    if (accountId && !isBannerHidden && !isSessionExpired) dispatch(getUpfrontReminders());
  }, [accountId, count, changes, isBannerHidden, isSessionExpired, dispatch]);

  return reminder ? <LazyReminderSheet isOpen={isOpen} data={reminder} hideModal={close} autoClose /> : null;
}
