/*
 * Reads the applied list filters and converts them to request form.
 */
import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';
import { LIST_FILTER_KEYS, toListFilters } from '../listFilters';

export const useVehicleListFilters = () => toListFilters(useFilterValues(LIST_FILTER_KEYS));
