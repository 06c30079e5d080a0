import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { PaperProvider } from 'react-native-paper';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { MixpanelProvider } from '@/core/analytics/MixpanelProvider';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { store } from '@/core/store/store';
import { UnitsProvider } from '@/core/units/UnitsProvider';
import { KeyboardProvider } from '@/platform/keyboard';
import { SnackbarHost } from '@/ui/controls/SnackbarHost';
import { AppTheme } from '@/ui/theme/appTheme';

/** What every screen finds above it. The units follow the account, so they sit inside the configuration. */
export function Providers({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider>
      <KeyboardProvider>
        <PaperProvider theme={AppTheme}>
          <BottomSheetModalProvider>
            <StoreProvider store={store}>
              <MixpanelProvider>
                <ConfigProvider>
                  <UnitsProvider>{children}</UnitsProvider>
                </ConfigProvider>
              </MixpanelProvider>
            </StoreProvider>
          </BottomSheetModalProvider>
        </PaperProvider>
        <SnackbarHost />
      </KeyboardProvider>
    </SafeAreaProvider>
  );
}
