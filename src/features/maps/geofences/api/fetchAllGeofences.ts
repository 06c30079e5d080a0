import { fetchAllPages } from '@/core/http/fetchAllPages';
import type { GetOptions } from '@/core/http/httpGet';
import { getGeofenceListAPI } from '@/features/data/geofenceList/api/geofenceList';
import type { GeofenceListFilters } from '@/features/data/geofenceList/types';

/** Whatever the caller asks for. */
const PAGE_SIZE = 50;

export const fetchAllGeofences = (
  filters: GeofenceListFilters | undefined,
  { isOver, ...options }: { isOver?: () => boolean } & Pick<GetOptions, 'signal' | 'timeout'>,
) =>
  fetchAllPages({
    fetchPage: (pnum) => getGeofenceListAPI({ ...filters, pnum, psize: PAGE_SIZE }, options),
    itemsOf: ({ gf }) => gf,
    isLast: (answer, count) => count >= (answer.paging?.total ?? 0),
    isOver,
  });
