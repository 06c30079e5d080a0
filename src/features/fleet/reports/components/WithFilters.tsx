import type { ReactNode } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createFilterModule } from '@/features/shared/filters/module';
import type { Filters } from '@/features/shared/filters/types';

/** Keeps the shared filters in the store. `seed` is ignored if another screen has already loaded them. */
export function WithFilters({ seed, children }: { seed?: Filters; children: ReactNode }) {
  const currentAccountId = useCurrentAccountIdInConfig();
  return (
    <ModuleLoader modules={[createFilterModule({ currentAccountId, ...seed })]}>{children}</ModuleLoader>
  );
}
