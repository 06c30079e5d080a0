import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface DeepLinkingState {
  /** The link that waits to be opened. */
  linkingUrl: string | null;
  /** A short link could not be followed to its end. */
  hasFailed: boolean;
}

const initialState: DeepLinkingState = { linkingUrl: null, hasFailed: false };

const slice = createSlice({
  name: 'deeplinking',
  initialState,
  reducers: {
    setLinkingUrl(state, { payload }: PayloadAction<{ linkingUrl: string | null }>) {
      state.linkingUrl = payload.linkingUrl;
      state.hasFailed = false;
    },
    linkFailed(state) {
      state.linkingUrl = null;
      state.hasFailed = true;
    },
  },
});

export const deepLinkingReducer = slice.reducer;
export const { setLinkingUrl, linkFailed } = slice.actions;
