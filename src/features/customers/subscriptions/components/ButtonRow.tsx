import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The buttons that end a dialog or a form. */
export const ButtonRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

const styles = StyleSheet.create({
  // Translated buttons may be wider than a small phone.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
});
