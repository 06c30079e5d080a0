import type { Filters } from '@/features/shared/filters/types';

export const LIST_FILTER_KEYS = [
  'modelIds',
  'groupIds',
  'zoneIds',
  'area_office_ids',
  'dealer_name_ids',
  'hubIds',
  'hubs',
  'healthIds',
  'dpfhealthIds',
] as const;

/** Levels by their number. */
const HEALTH_LEVELS = ['good', 'minor', 'major', 'critical'];
const SOOT_LOADS = ['optimal', 'moderate', 'high', 'critical'];

/** As text: the number 0, which stands for the first level, would count as no filter. */
const toNumbers = (ids: readonly string[] | null | undefined, levels: readonly string[]) =>
  (ids ?? []).map((id) => Math.max(0, levels.indexOf(String(id).toLowerCase()))).join(',');

/** The applied filters in the form that the list's requests take. */
export function toListFilters(filters: Pick<Filters, (typeof LIST_FILTER_KEYS)[number]>) {
  const { modelIds, groupIds, zoneIds, area_office_ids, healthIds, hubIds } = filters;
  // One dealer is chosen, but the back end takes a list.
  const dealerIds = filters.dealer_name_ids ? [filters.dealer_name_ids] : [];
  const lists = [modelIds, groupIds, healthIds, zoneIds, area_office_ids, dealerIds];
  return {
    filtersAvailable: Boolean(hubIds) || lists.some((ids) => ids?.length),
    spec_ids: modelIds ?? [],
    groupIds,
    zoneIds,
    area_office_ids,
    dealer_name_ids: dealerIds,
    hub: filters.hubs,
    hubId: hubIds,
    healthIds: toNumbers(healthIds, HEALTH_LEVELS),
    dpfHealthNumberString: toNumbers(filters.dpfhealthIds, SOOT_LOADS),
  };
}

export type ListFilters = ReturnType<typeof toListFilters>;
