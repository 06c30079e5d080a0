import { fetchAllPages } from '@/core/http/fetchAllPages';
import { getMapFilters } from '../mapFilters';
import type { VehicleListQuery } from '../types/list';
import { getVehicleListAPI } from './getVehicleList';

/** Every vehicle that the options and the map page's filters select, as one answer with the last page's paging. */
export async function fetchAllVehiclePages(options: VehicleListQuery = {}, isOver?: () => boolean) {
  const filters = getMapFilters(['spec_ids', 'healths', 'sorting', 'fuel_low_level', 'spec_emmission']);
  const { items, paging } = await fetchAllPages({
    fetchPage: (pnum) => getVehicleListAPI({ ...options, ...filters, pnum }),
    itemsOf: ({ v }) => v,
    isLast: (answer, count) => count >= (answer.paging?.total ?? Number.POSITIVE_INFINITY),
    isOver,
  });
  return { total: paging?.total, paging, v: items };
}
