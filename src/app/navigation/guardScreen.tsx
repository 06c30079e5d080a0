import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { findRoute } from '@/core/navigation/routeRegistry';
import { restartApp } from '@/platform/restart';
import { AppBar } from '@/ui/controls/AppBar';
import { CloseButton } from '@/ui/controls/CloseButton';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { FaultNotice } from '@/ui/controls/FaultNotice';

interface Screen {
  route: { name: string; params?: object };
  children: ReactNode;
  /** Stands in for a screen that failed where the usual notice wouldn't do. */
  fallback?: ComponentProps<typeof ErrorBoundary>['fallback'];
}

/** A screen that draws its own top bar loses it with the rest, and not every phone has a back key. */
function bringsItsBar(name: string): boolean {
  const row = findRoute(name);
  return (row?.place === 'modal' || row?.place === 'drawer') && !row.header;
}

const renderClosableNotice = (retry: () => void) => (
  <>
    <AppBar title="" end={<CloseButton />} />
    <FaultNotice onRetry={retry} />
  </>
);

/**
 * The `screenLayout` of a navigator: a screen's fault stays its own, and ends when it is opened for something else, or
 * when the app starts anew, which only the session outlives.
 */
export const guardScreen = ({ route, children, fallback }: Screen) => (
  <View testID={`screen-${route.name}`} style={styles.screen}>
    <ErrorBoundary
      subject={route.params}
      onLastRetry={restartApp}
      fallback={fallback ?? (bringsItsBar(route.name) ? renderClosableNotice : undefined)}
    >
      {children}
    </ErrorBoundary>
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
