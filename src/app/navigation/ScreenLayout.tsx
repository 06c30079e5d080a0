import { type ReactNode, Suspense } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

interface Props {
  children: ReactNode;
}

/** Shows that a screen's code is on its way. */
export const ScreenLayout = ({ children }: Props) => (
  <Suspense fallback={<ActivityIndicator style={styles.waiting} />}>{children}</Suspense>
);

const styles = StyleSheet.create({ waiting: { flex: 1 } });
