import type { ReactNode } from 'react';
import { PaperProvider } from 'react-native-paper';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { MixpanelProvider } from '@/core/analytics/MixpanelProvider';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { store } from '@/core/store/store';
import { UnitsProvider } from '@/core/units/UnitsProvider';
import { KeyboardProvider } from '@/platform/keyboard';
import { Later } from '@/ui/controls/Later';
import { PressShield } from '@/ui/controls/PressShield';
import { SnackbarHost } from '@/ui/controls/SnackbarHost';
import { AppTheme } from '@/ui/theme/appTheme';

/** What every screen finds above it. The units follow the account, so they sit inside the configuration. */
export function Providers({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider>
      <KeyboardProvider>
        <PaperProvider theme={AppTheme}>
          <StoreProvider store={store}>
            <MixpanelProvider>
              <ConfigProvider>
                <UnitsProvider>{children}</UnitsProvider>
              </ConfigProvider>
            </MixpanelProvider>
          </StoreProvider>
        </PaperProvider>
        <Later>{() => <SnackbarHost />}</Later>
        <PressShield />
      </KeyboardProvider>
    </SafeAreaProvider>
  );
}
