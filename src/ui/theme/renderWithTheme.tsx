import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { PaperProvider } from 'react-native-paper';
import { AppTheme } from './appTheme';

/** For tests: what `wrapper` of `render` and `renderHook` takes. */
export const ThemeWrapper = ({ children }: { children: ReactNode }) => (
  <PaperProvider theme={AppTheme}>{children}</PaperProvider>
);

/** For tests. */
export const renderWithTheme = (element: ReactElement) => render(element, { wrapper: ThemeWrapper });
