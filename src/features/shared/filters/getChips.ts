import { isRecord } from '@/core/shared/isRecord';
import type { Translate } from '@/i18n/createI18n';
import { shownText } from '@/ui/text/shownText';
import { findFilter } from './catalogue/predefinedFilters';
import type { Filters } from './types';

export interface Chip {
  key: string;
  label: string;
  /** What closing it takes out of the filters. */
  clearedKeys: string[];
}

/** A plate or a name has no translation, and keeps its capitals. */
export function toChipText(label: string, t: Translate): string {
  const key = label.toLowerCase();
  return t(key) === key ? label : shownText(key, { translatable: true, startCase: true }, t);
}

const labelOf = (option: unknown) =>
  isRecord(option) && option.value && option.label ? String(option.label) : undefined;

/** One chip for each key that holds options: the first of them, and how many more there are. */
export function getChips(filters: Filters, t: Translate, showOnly?: readonly string[]): Chip[] {
  return Object.entries(filters).flatMap(([key, chosen]) => {
    const options: unknown[] = Array.isArray(chosen) ? chosen : [chosen];
    const first = labelOf(options[0]);
    if (!first || (showOnly && !showOnly.includes(key))) return [];
    const filterKey = findFilter(key)?.filterKey;
    return {
      key,
      label: `${toChipText(first, t)}${options.length > 1 ? ` + ${options.length - 1}` : ''}`,
      clearedKeys: filterKey ? [key, filterKey] : [key],
    };
  });
}
