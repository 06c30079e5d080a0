import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface MapInfoRow {
  /** A translation key. */
  label: string;
  value: ReactNode;
  style?: StyleProp<ViewStyle>;
}
