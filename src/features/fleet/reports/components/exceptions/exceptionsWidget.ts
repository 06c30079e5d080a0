import { EXCEPTIONS_QUERY } from '@/features/fleet/reports/queries/exceptions';
import type { WidgetSettings } from '@/features/shared/widgets/types';

/** What the two lists' configurations have in common. */
export const EXCEPTIONS_WIDGET = {
  title: 'Exceptions',
  entity: 'VEHICLE',
  globalFilters: ['currentAccountId', 'accountId', 'startTime', 'endTime', 'currentVehicleId'],
  query: EXCEPTIONS_QUERY,
} satisfies WidgetSettings;
