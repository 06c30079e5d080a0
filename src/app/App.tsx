import { StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { isE2eTestRun } from '@/core/env/variants';
import { getCataloguePage } from '@/platform/urls';
import { Catalogue } from './Catalogue';
import { NoNetworkBanner } from './NoNetworkBanner';
import { Routes } from './navigation/Routes';
import { Providers } from './Providers';

const cataloguePage = isE2eTestRun ? getCataloguePage() : null;

export function App() {
  return (
    <GestureHandlerRootView style={styles.app}>
      <Providers>
        <StatusBar barStyle="dark-content" />
        <NoNetworkBanner />
        {cataloguePage ? <Catalogue page={cataloguePage} /> : <Routes />}
      </Providers>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
