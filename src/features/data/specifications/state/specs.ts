import type { Reducer } from '@reduxjs/toolkit';
import { type SpecListState, specListReducer } from '@/features/data/specList/state/specList';
import { type AttachmentState, attachmentReducer } from '../portal/attachmentState';
import { type DetailsState, detailsReducer } from '../portal/detailsState';
import { formReducer, INITIAL_FORM, type SpecsForm } from '../portal/form';
import { type CataloguesState, cataloguesReducer } from './catalogues';

export interface SpecsState extends SpecListState, CataloguesState, DetailsState, AttachmentState {
  addSpecsForm?: SpecsForm;
}

export const initialState: SpecsState = {
  hashedSpecs: {},
  list: [],
  hwConfigList: [],
  pageMode: 0,
  addSpecsForm: INITIAL_FORM,
};

/** The families keep their fields side by side, and no action belongs to two of them. */
const FAMILIES = [specListReducer, cataloguesReducer, detailsReducer, attachmentReducer];

export const specsReducer: Reducer<SpecsState> = (state = initialState, action) => {
  let next = state;
  for (const reduce of FAMILIES) {
    const changed: Partial<SpecsState> = reduce(state, action);
    if (changed !== state) next = { ...state, ...changed };
  }
  const addSpecsForm = formReducer(state.addSpecsForm, action);
  return addSpecsForm === state.addSpecsForm ? next : { ...next, addSpecsForm };
};
