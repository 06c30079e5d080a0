import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

interface Props {
  /** Pixels at the top that other buttons take. A menu that folds out stays below them. */
  top?: number;
  bottom: DimensionValue;
  children: ReactNode;
}

/** The buttons along a map's lower edge; a touch between them reaches the map. */
export const ButtonRow = ({ top = 0, bottom, children }: Props) => (
  <View style={[styles.room, { bottom }]}>
    <View style={[styles.taken, { height: top }]} />
    <View style={styles.row}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  room: { position: 'absolute', top: 0, left: 10, right: 7, paddingBottom: 12, pointerEvents: 'box-none' },
  // It gives way where not even one button would fit.
  taken: { flexShrink: 1, pointerEvents: 'none' },
  row: { flexGrow: 1, height: 40, flexDirection: 'row', alignItems: 'flex-end', pointerEvents: 'box-none' },
});
