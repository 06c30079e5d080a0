import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MODULE_IDS } from '@/core/store/moduleIds';

export interface UserSliceState {
  expertMode?: boolean;
}

const initialState: UserSliceState = {};

const slice = createSlice({
  name: MODULE_IDS.USER_SLICE,
  initialState,
  reducers: {
    setExpertMode(state, { payload }: PayloadAction<boolean>) {
      state.expertMode = payload;
    },
  },
});

export const { setExpertMode } = slice.actions;
export const userSliceReducer = slice.reducer;
