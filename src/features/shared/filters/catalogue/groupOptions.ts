import type { FilterName, FilterOption } from '../types';
import { toLabel } from './toLabel';

interface Group {
  id: string;
  name?: string | number | null;
  label?: string;
}

/** The options that come from the account's groups, by the kind of filter that offers them. */
type GroupOptions = Partial<Record<FilterName, FilterOption<string>[]>>;

/** Zones and area offices are groups with that label. */
export function getGroupOptions(groups: Readonly<Record<string, Group>> | undefined): GroupOptions {
  const options: Required<Pick<GroupOptions, 'zone' | 'area_office' | 'groups'>> = {
    zone: [],
    area_office: [],
    groups: [],
  };
  for (const { id, name, label } of Object.values(groups ?? {})) {
    options[label === 'zone' || label === 'area_office' ? label : 'groups'].push({
      label: toLabel(name),
      value: id,
      id,
    });
  }
  return options;
}
