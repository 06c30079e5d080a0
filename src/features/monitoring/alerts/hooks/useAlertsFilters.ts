import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { ALL } from '../list/transformData';
import { setAlertsFilters } from '../state/actions';

const EVERY_TYPE: readonly string[] = [];

/** The types that the log shows. On a screen with preset types, "all" means those. */
export function useAlertsFilters(presetTypes = EVERY_TYPE) {
  const dispatch = useDispatch();
  const selectedFilters = useStateAtPath('alert.selectedFilters') ?? EVERY_TYPE;
  const setSelectedFilters = (label: string) =>
    dispatch(setAlertsFilters(label === ALL ? presetTypes : [label]));
  return { selectedFilters, setSelectedFilters };
}
