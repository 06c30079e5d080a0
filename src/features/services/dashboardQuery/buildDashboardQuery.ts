/*
 * Turns a query template and its parameters into the body to send, leaving each part to the
 * placeholder helpers. The untouched fields of the template are spread first, so what is computed
 * afterwards wins.
 */
import { isOrtexBuild } from '@/core/env/variants';
import {
  addGroupByToSelect,
  queryOrderByHandler,
  querySelectHandler,
  resolveQueryFilters,
} from './placeholders';
import type { DashboardQuery, QueryParameters, QueryTemplate } from './types';

/** The body that a template stands for. It lacks `select` only while a placeholder for the whole select has no value. */
export function buildDashboardQuery(
  { filter, select, options, order_by, ...rest }: QueryTemplate,
  parameters: QueryParameters = {},
  groupBy: readonly string[] = [],
): DashboardQuery {
  // Only null and undefined count as absent, so a page or size of 0 is still sent. A given `psize`
  // replaces the template's limit: limit 10 with `psize` "25" sends 25.
  const { pnum, psize } = parameters;
  return {
    ...rest,
    filter: resolveQueryFilters(typeof filter === 'function' ? filter(parameters) : filter, parameters),
    select: querySelectHandler(addGroupByToSelect(select, groupBy), parameters),
    options: {
      ...querySelectHandler(addGroupByToSelect(options, groupBy), parameters),
      ...(isOrtexBuild && { isRudvalen: true }),
    },
    order_by: queryOrderByHandler(order_by, parameters) ?? {},
    ...(groupBy.length > 0 && { group_by: groupBy }),
    ...(pnum !== undefined && pnum !== null && { pnum: Number(pnum) }),
    ...(psize !== undefined && psize !== null && { limit: Number(psize) }),
  };
}
