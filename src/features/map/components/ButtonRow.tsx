import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

/** The buttons along a map's lower edge; a touch between them reaches the map. */
export const ButtonRow = ({ bottom, children }: { bottom: DimensionValue; children: ReactNode }) => (
  <View style={[styles.row, { bottom }]}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 10,
    right: 7,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingBottom: 12,
    pointerEvents: 'box-none',
  },
});
