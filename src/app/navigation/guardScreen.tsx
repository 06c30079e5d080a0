import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { restartApp } from '@/platform/restart';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';

interface Screen {
  route: { name: string; params?: object };
  children: ReactNode;
  /** Stands in for a screen that failed where the usual notice wouldn't do. */
  fallback?: ComponentProps<typeof ErrorBoundary>['fallback'];
}

/**
 * The `screenLayout` of a navigator: a screen's fault stays its own, and ends when it is opened for something else, or
 * when the app starts anew, which only the session outlives.
 */
export const guardScreen = ({ route, children, fallback }: Screen) => (
  <View testID={`screen-${route.name}`} style={styles.screen}>
    <ErrorBoundary subject={route.params} onLastRetry={restartApp} fallback={fallback}>
      {children}
    </ErrorBoundary>
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
