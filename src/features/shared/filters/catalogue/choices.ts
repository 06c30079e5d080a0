import { isRecord } from '@/core/shared/isRecord';
import { getAtPath } from '@/core/store/path';
import type { FilterDefinition, FilterOption, Filters } from '../types';

/** A text stands for itself: the id of the health level "critical" is "critical". */
const getOptionId = ({ value }: FilterOption): unknown => (isRecord(value) ? value.id : value);

const asList = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

export function isChosen(
  option: FilterOption,
  { name, filterKey, isMulti }: FilterDefinition,
  filters: Filters,
) {
  if (!filterKey) return getAtPath(filters[name], 'id') === option.id;
  const chosen = filters[filterKey];
  const id = getOptionId(option);
  return id !== undefined && (isMulti ? asList(chosen).includes(id) : chosen === id);
}

/** Dealers are offered by zone and area office, so one that was chosen before may lie outside them. */
const NARROW_DEALERS: readonly string[] = ['zone', 'area_office'];

/** The keys that a tap on an option writes. Where a kind has one key for options and ids, the ids stay. */
export function getChoice(
  option: FilterOption,
  entry: FilterDefinition,
  filters: Filters,
): Record<string, unknown> {
  const { name, filterKey, isMulti } = entry;
  const id = getOptionId(option);
  if (!filterKey) return { [name]: option };
  if (!isMulti) return { [name]: option, [filterKey]: id };
  if (typeof id !== 'string') return {};

  const position = asList(filters[filterKey]).indexOf(id);
  const toggle = (list: unknown, item: unknown) =>
    position < 0 ? [...asList(list), item] : asList(list).filter((_, index) => index !== position);
  return {
    [name]: toggle(filters[name], option),
    [filterKey]: toggle(filters[filterKey], id),
    ...(NARROW_DEALERS.includes(name) && { dealer_name: null, dealer_name_ids: null }),
  };
}
