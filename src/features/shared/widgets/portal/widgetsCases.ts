/*
 * Changes a widget's record for the portal's actions: filters, paging, tooltips, removed rows and
 * grouping. Each case returns just the fields that change, and the main widget reducer takes the
 * whole list in among its own cases. The grouping rules themselves live in `groupBy`.
 */
import { casesOf } from '@/core/store/caseReducer';
import type { WidgetData, WidgetState } from '../types';
import {
  addRemoveGroupByCriteria,
  moveGroupByChip,
  removeData,
  setFilterValueInWidget,
  setPagination,
  setTooltipData,
} from './actions';
import { moveCriterion, toggleCriterion } from './groupBy';

const on = casesOf<WidgetState>();

/**
 * A result object with `output` counts as an empty list here, since only data that is itself an
 * array has rows to place or remove by position.
 */
export const listOf = (data: WidgetData | undefined) => (Array.isArray(data) ? data : []);

export const portalCases = [
  on(setFilterValueInWidget, ({ filters }, { key, value }) => ({
    filters: { ...filters, [key]: value },
  })),
  on(setPagination, ({ query }, { key, value }) => ({ query: { ...query, [key]: value } })),
  on(setTooltipData, ({ tooltipData }, { key, data }) => ({
    tooltipData: { ...tooltipData, [key]: data },
  })),
  on(removeData, ({ data }, { position }) => ({
    data: listOf(data).filter((_, index) => index !== position),
  })),
  on(addRemoveGroupByCriteria, (record, { criteria }) => {
    const groupByCriteria = toggleCriterion(record.groupByCriteria ?? [], criteria, record.groupByConfig);
    // Undefined means that the toggle would go below the minimum, and the grouping then stays as
    // it was.
    return groupByCriteria && { groupByCriteria };
  }),
  on(moveGroupByChip, ({ groupByCriteria = [], groupByConfig }, { sourceIndex, destinationIndex }) => ({
    groupByCriteria: moveCriterion(groupByCriteria, sourceIndex, destinationIndex, groupByConfig),
  })),
];
