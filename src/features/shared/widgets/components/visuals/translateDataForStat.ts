/*
 * Reads one figure from a result: finds the cell by the query's select and the first field, turns
 * it into a number and converts it when a unit property is given. Without rows or a usable cell
 * the value is null, not 0.
 */
import { toTitleCase } from '@/core/format/text';
import type { Converters } from '@/core/units/converters';
import type { QueryTemplate } from '@/features/services/dashboardQuery/types';
import type { WidgetResult } from '@/features/shared/widgets/types';
import { cellOf, toNumber } from './cells';
import { getValueKeyFromSelect } from './getValueKeyFromSelect';

function convert(value: number | null, quantity: string, units: Converters): number | null {
  // Converters are looked up in title case, the configuration by the name as given. If either is
  // missing, the value stays unconverted.
  const [, converter] = Object.entries(units).find(([name]) => name === toTitleCase(quantity)) ?? [];
  return typeof converter === 'function' && quantity in units.config ? converter(value) : value;
}

/** The first value of the first row. The number 0 counts as none, the text "0" doesn't. */
export function translateDataForStat(
  data: WidgetResult<object> | undefined,
  query: QueryTemplate | undefined,
  unitProperty: string | undefined,
  units: Converters,
  { dontRound }: { dontRound?: boolean } = {},
): { value: number | null } {
  if (!data?.fields || !data.output?.length) return { value: null };
  const cell = cellOf(data.output[0], getValueKeyFromSelect(query?.select, data.fields[0]).valueKey);
  // Halves round up, so -2.5 gives -2; conversion then starts from the rounded number.
  const number = dontRound ? toNumber(cell) : Math.round(toNumber(cell));
  const value = cell ? number : null;
  return { value: unitProperty ? convert(value, unitProperty, units) : value };
}
