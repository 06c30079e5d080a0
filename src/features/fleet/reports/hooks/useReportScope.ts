import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';
import { useReportsFilters } from './useReportsFilters';

/** What every report and every export is about. */
export function useReportScope() {
  const { startTime, endTime } = useReportsFilters().reportsTime;
  const { vehicleIds } = useFilterValues(['vehicleIds']);
  return {
    accountId: useCurrentAccountIdInConfig() ?? '',
    startTime,
    endTime,
    // Unticking the last vehicle leaves an empty list, which a query would take for no vehicle at all.
    vehicleIds: vehicleIds?.length ? vehicleIds : undefined,
  };
}
