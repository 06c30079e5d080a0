import { getConfig } from '@/core/config/configStore';
import { dropNulls } from '@/core/http/dropNulls';
import { getOwn } from '@/core/http/getOwn';
import { WAIT_LIMIT } from '@/core/http/limits';
import { ifAny } from '@/core/http/query';
import type { AccountId } from '@/core/http/sendOnce';
import type { ReminderAnswer } from '@/features/shared/widgets/dataSources/serviceReminders';
import type { CountAnswer, CountOptions, MaintenanceHistoryEntry } from '../types';
import { read, write } from './requests';

export const serviceStatusCountAPI = (options: CountOptions = {}) =>
  read<CountAnswer>(
    'reminder/getServiceStatusCount?',
    {
      status: options.status || 'over_due,due,up_coming',
      entity_ids: ifAny(options.entity_ids),
      groups: ifAny(options.groups),
      accounts_with_access: options.canAccessAllReminders ? ifAny(getConfig(options).accountId) : undefined,
    },
    options.dontUseAccId ? { ...options, accountId: null } : options,
  );

export const addMaintenanceHistoryAPI = (entry: MaintenanceHistoryEntry) =>
  write('maintenanceHistory/add', entry);

/** Whether the vehicle's next services have come up without the one that this entry completes. */
export async function isServiceLogged(
  { entity_id, reminders_done: [done] }: MaintenanceHistoryEntry,
  accountId: AccountId,
) {
  const { result } = await getOwn<ReminderAnswer>(
    'reminder/listServiceReminder',
    {
      pnum: 1,
      psize: 100,
      entity_ids: ifAny(entity_id),
      accounts_with_access: ifAny(accountId),
    },
    { as: { accountId }, timeout: WAIT_LIMIT },
  );
  // None at all is an answer too: the account was shown this one when the form was opened.
  return !dropNulls(result?.reminders)?.some(({ id }) => id === done);
}
