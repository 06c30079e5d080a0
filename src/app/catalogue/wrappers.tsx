import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const Centred = ({ children }: { children: ReactNode }) => (
  <View style={styles.centred}>{children}</View>
);

export const FullSize = ({ children }: { children: ReactNode }) => (
  <View style={styles.full}>{children}</View>
);

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  full: { flex: 1 },
});
