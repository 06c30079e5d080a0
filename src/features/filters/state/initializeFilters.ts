import { createAction } from '@reduxjs/toolkit';

/** Replaces all applied filters by the given ones. */
export const initializeFilters = createAction<{ currentAccountId?: string | null }>(
  'filter/INITIALIZE_FILTERS',
);
