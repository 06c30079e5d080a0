import type { QueryTemplate } from '@/features/services/dashboardQuery/types';
import type { WidgetResult } from '@/features/shared/widgets/types';
import { cellOf } from './cells';

const AGGREGATIONS = ['sum', 'count', 'avg', 'min', 'max'];

/** The output column of a field: its `as`, or for an aggregate without one the function, "-" and the column. */
export function getValueKeyFromSelect(select: QueryTemplate['select'], field = ''): { valueKey: string } {
  const selection = typeof select === 'object' ? select[field] : undefined;
  if (typeof selection !== 'object') return { valueKey: field };
  const name = cellOf(selection, 'as');
  if (typeof name === 'string') return { valueKey: name };
  const aggregation = AGGREGATIONS.find((one) => cellOf(selection, one));
  return { valueKey: aggregation ? `${aggregation}-${field}` : field };
}

/** The output columns that the rows are grouped by: the answer names them as the query did, which may be by path. */
export const getGroupColumns = (
  { group_by = [], fields = [] }: WidgetResult<object>,
  query: QueryTemplate | undefined,
) =>
  group_by.map((name) =>
    fields.includes(name) ? name : getValueKeyFromSelect(query?.select, name).valueKey,
  );
