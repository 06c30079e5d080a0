import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';

/** The chosen ids joined by commas: unlike the lists, a text stays the same while the choice does. */
export function useReminderFilters() {
  const chosen = useFilterValues(['vehicleIds', 'groupIds']);
  const vehicleIds = chosen.vehicleIds?.join(',') || undefined;
  const groupIds = chosen.groupIds?.join(',') || undefined;
  return { vehicleIds, groupIds, areFiltersApplied: Boolean(vehicleIds || groupIds) };
}
