import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';
import { useReportsFilters } from './useReportsFilters';

/**
 * The account, period and vehicles that all reports and exports share. While another screen lies over the reports,
 * changes are held back, so that nothing is fetched that nobody sees.
 */
export function useReportScope() {
  const { startTime, endTime } = useReportsFilters().reportsTime;
  const { vehicleIds } = useFilterValues(['vehicleIds']);
  const current = {
    accountId: useCurrentAccountIdInConfig() ?? '',
    startTime,
    endTime,
    // Unticking the last vehicle leaves an empty list, which a query would take for no vehicle at all.
    vehicleIds: vehicleIds?.length ? vehicleIds : undefined,
  };
  const isFocused = useIsFocused();
  const [shown, setShown] = useState(current);
  if (!isFocused || shallowEqual(shown, current)) return shown;
  setShown(current);
  return current;
}
