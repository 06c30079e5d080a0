import { StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { buildConfig } from '@/core/env/buildConfig';
import { ExpiryWatcher } from '@/features/user/auth/components/ExpiryWatcher';
import { restartApp } from '@/platform/restart';
import { getCataloguePage } from '@/platform/urls';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { Catalogue } from './catalogue/Catalogue';
import { LazyCatalogueRoot } from './catalogue/LazyCatalogueRoot';
import { NoNetworkBanner } from './NoNetworkBanner';
import { Routes } from './navigation/Routes';
import { Providers } from './Providers';

const cataloguePage = buildConfig.SHOWS_CATALOGUE === 'true' ? getCataloguePage() : null;

export function App() {
  return (
    <GestureHandlerRootView style={styles.app}>
      <ErrorBoundary onRetry={() => restartApp()}>
        {cataloguePage === 'stories' ? (
          <LazyCatalogueRoot />
        ) : (
          <Providers>
            <StatusBar barStyle="dark-content" />
            <ExpiryWatcher />
            <ErrorBoundary fallback={null}>
              <NoNetworkBanner />
            </ErrorBoundary>
            {cataloguePage ? <Catalogue page={cataloguePage} /> : <Routes />}
          </Providers>
        )}
      </ErrorBoundary>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
