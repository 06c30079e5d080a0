import { useSelector } from 'react-redux';
import { useIsMarsolvUser } from '@/core/access/users';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getMenuEntries } from '../menuEntries';
import { selectReminders } from '../state/reminders';
import { selectIsListingCountLoading } from '../state/subscriptions';
import { isRenewable } from '../statuses';
import { useCanAccessPayments, useIsKycButtonVisible } from './paymentAccess';
import { useCanManageVehicles } from './useCanManageVehicles';

/** An account with nothing due or overdue gets no reminder, and is offered the renewal all the same. */
function useIsOnlyInactiveOrSubspendedItems() {
  const counts = useStateAtPath('subscriptions.count.data');
  const isLoading = useSelector(selectIsListingCountLoading);
  const { canAccessPayments } = useCanAccessPayments();
  const qualifies =
    Boolean(counts?.length) && !isLoading && !counts?.some(({ status }) => isRenewable(status));
  return { shouldShowRenewalForInactiveOrSuspendedItems: qualifies && canAccessPayments };
}

export function useMenuEntries() {
  const user = useUserInConfig();
  const isMarsolvUser = useIsMarsolvUser();
  const canManageVehicles = useCanManageVehicles();
  const [first] = useSelector(selectReminders);
  const shown = useStateAtPath('appUtils.subscriptions.notificationData');
  const { canAccessPayments } = useCanAccessPayments();
  const { isKycButtonVisible } = useIsKycButtonVisible(shown?.severity);
  const { shouldShowRenewalForInactiveOrSuspendedItems } = useIsOnlyInactiveOrSubspendedItems();

  return {
    entries: getMenuEntries({
      isAdminOrOperator: isMarsolvUser || (user?.type === 'customer' && user.role === 'admin'),
      canManageVehicles,
      isCustomerStaff: Boolean(first?.customer_staff),
      canRenew:
        (canAccessPayments && Boolean(shown) && !isKycButtonVisible) ||
        shouldShowRenewalForInactiveOrSuspendedItems,
    }),
    isPaymentOngoing: Boolean(first?.ongoing_payment),
  };
}
