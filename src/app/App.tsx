import { StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SnackbarHost } from '@/ui/controls/SnackbarHost';
import { NoNetworkBanner } from './NoNetworkBanner';
import { Routes } from './navigation/Routes';
import { Providers } from './Providers';

export function App() {
  return (
    <GestureHandlerRootView style={styles.app}>
      <Providers>
        <StatusBar backgroundColor="#fff" barStyle="dark-content" />
        <NoNetworkBanner />
        <Routes />
        <SnackbarHost />
      </Providers>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
