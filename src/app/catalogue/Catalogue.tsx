import type { ComponentType } from 'react';
import { lazyScreen } from '@/core/navigation/lazyScreen';

const PAGES: Record<string, ComponentType | undefined> = {
  controls: lazyScreen('Controls', () => import('@/ui/catalogue/Controls')),
  icons: lazyScreen('Icons', () => import('@/ui/catalogue/Icons')),
  charts: lazyScreen('Charts', () => import('@/ui/catalogue/Charts')),
  widgets: lazyScreen('SampleWidgets', () => import('@/features/shared/widgets/catalogue/SampleWidgets')),
  fleetWidgets: lazyScreen('FleetWidgets', () => import('@/features/shared/widgets/catalogue/FleetWidgets')),
  dates: lazyScreen('Dates', () => import('@/ui/catalogue/Dates')),
};

/** Every control in each of its states, for tests to look at. */
export function Catalogue({ page }: { page: string }) {
  const Page = PAGES[page];
  return Page && <Page />;
}
