import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';
import { useReportsFilters } from './useReportsFilters';

/** What every report and every export is about. Behind another screen it stays, lest reports be fetched that nobody sees. */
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
