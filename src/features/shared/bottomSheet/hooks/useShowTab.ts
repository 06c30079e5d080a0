import { createContext, use } from 'react';
import type { RouteParams } from '@/core/navigation/routeParams';
import { useSheetHeight } from './useSheetHeight';

/** A tab that the vehicle doesn't have opens its map. */
export type VehicleTabName =
  | 'MapScreen'
  | 'FaultCodeScreen'
  | 'VehicleHealthScreen'
  | 'SocDetailsScreen'
  | 'FuelDetailsScreen'
  | 'AdBlueScreen'
  | 'PerformanceReportScreen';

interface VehicleTabs {
  names: readonly string[];
  jumpTo: (name: VehicleTabName) => void;
  /** Those of this visit: the map's own route keeps its params when a visit begins on another tab. */
  mapParams?: RouteParams['MapScreen'];
}

/** The cards stand beside the tabs: their own navigation is the drawer's, which would replace the vehicle's params. */
export const VehicleTabsContext = createContext<VehicleTabs | undefined>(undefined);

/** A card's press that lowers the sheet and brings a tab to the front; none if the vehicle lacks that tab. */
export function useShowTab(name: VehicleTabName): (() => void) | undefined {
  const tabs = use(VehicleTabsContext);
  const sheet = useSheetHeight();
  if (!tabs?.names.includes(name)) return undefined;
  return () => {
    sheet?.setBottomSheetHeight(name === 'MapScreen' ? 'large' : 'small');
    tabs.jumpTo(name);
  };
}
