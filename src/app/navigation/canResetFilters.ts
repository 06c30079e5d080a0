import type { RouteRow } from '@/core/navigation/routeRows';

type Row = Pick<RouteRow, 'name' | 'filters'> | undefined;

/** Arriving at a list from elsewhere sets the shared filters back; the tabs of one list share theirs. */
export const canResetFilters = (row: Row, previous: Row): boolean =>
  row?.filters === 'resets' && previous?.filters !== 'keeps' && row.name !== previous?.name;
