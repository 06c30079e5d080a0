import { getConfig } from '@/core/config/configStore';
import { ifAny } from '@/core/http/query';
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
