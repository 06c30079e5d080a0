import type { ComponentType } from 'react';
import type { RouteParams } from '@/core/navigation/routeParams';
import type { Translate } from '@/i18n/createI18n';
import { lazyScreen } from '../lazyScreen';

/** The bottom edge of a screen's header. */
export type HeaderLook = 'raised' | 'flat' | 'flatWithLine';

export interface ModalRoute {
  name: keyof RouteParams;
  component: ComponentType;
  /** Without it the screen draws its own top bar. */
  header?: { title: (t: Translate, params: Record<string, unknown>) => string; look: HeaderLook };
  /** Slides in from the bottom instead of the platform's usual way. */
  fromBottom?: boolean;
}

/** Detail and form screens that open over the drawer. */
export const MODAL_ROUTES: ModalRoute[] = [
  {
    name: 'DateRangePickerScreen',
    component: lazyScreen('DateRangePickerScreen', () => import('@/ui/date-picker/DateRangePickerScreen')),
    header: { title: (t) => t('Select Date Range'), look: 'flat' },
  },
];

export const hasModalScreen = (name: string) => MODAL_ROUTES.some((route) => route.name === name);
