import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useOwnAccountValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useReminderFilters } from './useReminderFilters';

/** Widens the requests to the accounts that this one has access to; it hides nothing. */
const useCanAccessServiceReminders = () => ({
  canAccessAllReminders: Boolean(
    useOwnAccountValue('config.ui.servicereminders.access_all_reminders.is_enabled'),
  ),
});

/** Whose reminders the list and the counts ask for. Both are fetched anew when `scopeKey` changes. */
export function useReminderScope() {
  const { vehicleIds, groupIds } = useReminderFilters();
  const { canAccessAllReminders } = useCanAccessServiceReminders();
  const accountId = useCurrentAccountIdInConfig();
  const logsEnded = useStateAtPath('servicereminders.logsEnded');
  const shared = { canAccessAllReminders, entity_ids: vehicleIds };
  return {
    listOptions: { ...shared, groupId: groupIds },
    countOptions: { ...shared, groups: groupIds },
    scopeKey: [accountId, vehicleIds, groupIds, canAccessAllReminders, logsEnded].join('|'),
  };
}
