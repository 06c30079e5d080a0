/*
 * Gathers filters, account, territory, tab and access flag into one scope and derives both the
 * page query and the count query from it, so that the two cover the same vehicles. Sorting and the
 * DPF flag go into the page query alone, so a change of sorting leaves the count options as they
 * were.
 */
import { useCanAccessAllVehiclesUsingUIConfig, useIsDpfEnabled } from '@/core/access/accountFlags';
import { useOTV } from '@/core/access/territory';
import { useAccountInConfig, useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useOTVTabSelected } from '@/features/data/mapState/hooks/useOTVTabSelected';
import { useSameContent } from '@/ui/text/useSameContent';
import { useSortContext } from '../components/SortContext';
import { getCountOptions, getListOptions, type ListScope } from '../listOptions';
import { useVehicleListFilters } from './useVehicleListFilters';

/** The options of the list and of its counts. Each is a new record only when it asks for something else. */
export function useListQuery() {
  // Built anew on each render. Only the two derived records keep their identity, which matters
  // because the effects in `useVehiclePages` fetch again whenever one is replaced.
  const scope: ListScope = {
    filters: useVehicleListFilters(),
    accountId: useCurrentAccountIdInConfig(),
    accountLocation: useAccountInConfig()?.location,
    territory: useOTV(),
    isOtvTab: useOTVTabSelected().OTVSelected,
    accessAllVehicles: useCanAccessAllVehiclesUsingUIConfig().canAccessAllVehiclesUsingUIConfig,
  };
  const sortingMethod = useSortContext()?.currentSortingMethod;
  const isDpfEnabled = useIsDpfEnabled();
  return {
    getVehicleListpayload: useSameContent(getListOptions(scope, { sortingMethod, isDpfEnabled })),
    countOptions: useSameContent(getCountOptions(scope)),
  };
}

export type ListQuery = ReturnType<typeof useListQuery>;
