import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Which of a dealer's two tabs counts: the fleet map holds its own, the list that of the map store. */
export interface TerritoryParams {
  isLocal?: boolean;
  /** Counts only with `isLocal`. */
  isOTVSelected?: boolean;
}

/** A tab that the vehicle doesn't have opens its map. */
export type VehicleTabName =
  | 'MapScreen'
  | 'FaultCodeScreen'
  | 'VehicleHealthScreen'
  | 'SocDetailsScreen'
  | 'FuelDetailsScreen'
  | 'AdBlueScreen'
  | 'PerformanceReportScreen';

export interface MapInfoRow {
  /** A translation key. */
  label: string;
  value: ReactNode;
  style?: StyleProp<ViewStyle>;
}
