import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FilterName, Filters } from '../types';

/** The copy of the filters that the filters screen edits. */
export interface TentativeFiltersState {
  filters: Filters;
  /** The kind whose options are on show; "" once the screen has closed. */
  currentCategory?: FilterName | '';
}

const initialState: TentativeFiltersState = { filters: {} };

const slice = createSlice({
  name: 'tentative-filters',
  initialState,
  reducers: {
    setTentativeFilterValue(state, { payload }: PayloadAction<{ key: string; value: unknown }>) {
      state.filters[payload.key] = payload.value;
    },
    setCurrentCategory(state, { payload }: PayloadAction<FilterName | ''>) {
      state.currentCategory = payload;
    },
    clearTentativeFilters(state) {
      state.filters = {};
    },
    intializeTentativeFilters: ({ currentCategory }, { payload }: PayloadAction<Filters>) => ({
      filters: payload,
      currentCategory,
    }),
    /** Makes the copy the applied filters. */
    applyTentativeFilters() {},
    /** Makes the applied filters the copy. */
    rehydrateTentativeFilters() {},
  },
});

export const tentativeFiltersReducer = slice.reducer;
export const {
  setTentativeFilterValue,
  setCurrentCategory,
  clearTentativeFilters,
  intializeTentativeFilters,
  applyTentativeFilters,
  rehydrateTentativeFilters,
} = slice.actions;
