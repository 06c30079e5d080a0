/*
 * Keeps one record per widget and sends each action to the record that its `widgetId` names. A
 * fetch marks the record as loading with `getData`, and `setData` or `getDataFailed` ends it.
 * `setFetchedFor` has to come before the answer is stored, because a new name clears the data.
 * Rehydration is the one step that builds a record afresh instead of changing fields.
 */
import type { Reducer } from '@reduxjs/toolkit';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { listOf, portalCases } from '../portal/widgetsCases';
import type { WidgetData, WidgetResult, WidgetState } from '../types';
import * as actions from './actions';
import { filterMapper } from './filterMapper';

/** By widget id. */
export type WidgetsState = Readonly<Record<string, WidgetState>>;

export const initialState: WidgetState = { filters: {} };

/**
 * Data that is a plain array gives an empty result, so callers can read `output` and `paging`
 * without checking the shape first.
 */
export const resultOf = (data: WidgetData | null | undefined): WidgetResult<object> =>
  data && !Array.isArray(data) ? data : {};

/** Only what is set is taken over: a page that isn't the last one never takes back that one was. */
function pagingOf(data: WidgetData | null) {
  const { pnum, psize, isLastPage } = resultOf(data).paging ?? {};
  // Spreading a 0, false or undefined adds no key, so the earlier filter stays. A paging of `pnum`
  // 2 and `isLastPage` false gives just `{ pnum: 2 }`.
  return { ...(pnum && { pnum }), ...(psize && { psize }), ...(isLastPage && { isLastPage }) };
}

/**
 * Fields of the new page win, but those it lacks, such as `fields`, stay from the stored result.
 * `output` comes last because the spread of the page would otherwise replace the earlier rows.
 */
const appendPage = (stored: WidgetResult<object>, page: WidgetResult<object>) => ({
  ...stored,
  ...page,
  output: [...(stored.output ?? []), ...(page.output ?? [])],
});

const on = casesOf<WidgetState>();

/**
 * A case returns only the fields to change, or undefined for none. In `setData`, null keeps the
 * stored rows but still ends the fetch, and data without `append` replaces them.
 */
const changeRecord = caseReducer(initialState, [
  on(actions.setWidgetState, ({ initialized }, { state }) => (initialized ? state : undefined)),
  on(actions.getData, (_, { loading }) => ({ fetchingData: loading, fetchedData: false, error: null })),
  on(actions.setFetchedFor, (record, { fetchedFor }) =>
    fetchedFor === record.fetchedFor ? undefined : { fetchedFor, data: undefined, paging: undefined },
  ),
  on(actions.setData, (record, { data, append }) => ({
    filters: { ...record.filters, ...pagingOf(data) },
    data: data && append ? appendPage(resultOf(record.data), resultOf(data)) : (data ?? record.data),
    fetchingData: false,
    fetchedData: true,
    error: null,
  })),
  on(actions.getDataFailed, (_, { error, failedPage }) => ({
    fetchingData: false,
    fetchedData: false,
    error,
    failedPage,
  })),
  on(actions.setAllFilters, (record, { filters }) => ({ filters: { ...record.filters, ...filters } })),
  on(actions.setCurrentFilters, (_, { filters }) => ({ currentFilters: filters })),
  on(actions.setPagingInfo, (_, { paging }) => ({ paging })),
  on(actions.changeChartType, (_, { chartType }) => ({ chartType })),

  on(actions.pushMoreData, (record, { data = [], position, dedupeStrategy }) => {
    const rows = listOf(record.data);
    // A position past the end appends. Doubles are dropped after the merge, so a strategy that
    // keeps the first one prefers a pushed row to an equal row behind it.
    const merged = [...rows.slice(0, position), ...data, ...rows.slice(position)];
    return { data: dedupeStrategy ? dedupeStrategy(merged) : merged };
  }),
  on(actions.updateWidgetEntry, (record, { id, data: { approval_status } }) => {
    const result = resultOf(record.data);
    const output = result.output?.map((row) =>
      'id' in row && row.id === id ? { ...row, approval_status } : row,
    );
    // Without an `output`, as when the data is a plain array, this is undefined and nothing
    // changes.
    return output && { data: { ...result, output } };
  }),
  ...portalCases,
]);

/** Of the record before it only the values survive that a screen has set for its local filters. */
const rehydrate = ({ filters }: WidgetState, state: Partial<WidgetState> = {}): WidgetState => ({
  ...state,
  initialized: true,
  filters: filterMapper(state.localFilters, filters),
});

/** Every action that names a widget goes to its record, and makes it if there is none. */
export const widgetsReducer: Reducer<WidgetsState> = (widgets = {}, action) => {
  const { widgetId } = action;
  // The full reset works only when the action carries no usable `widgetId`; with one, it would go
  // to that widget's record instead.
  if (typeof widgetId !== 'string' || !widgetId)
    return action.type === actions.RESET_FULL_STATE ? {} : widgets;
  const before = widgets[widgetId] ?? initialState;
  const record = actions.rehydrateWidget.match(action)
    ? rehydrate(before, action.state)
    : changeRecord(before, action);
  // Returning the same object when the record is unchanged spares subscribers a needless update.
  return record === widgets[widgetId] ? widgets : { ...widgets, [widgetId]: record };
};
