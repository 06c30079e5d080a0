/*
 * Holds case reducers that assign to the state directly, which works only inside createSlice,
 * where Immer hands them a draft and makes a new state from the changes.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { AppUtilsState } from '../state/appUtils';

/** Joined in the slice of `appUtils.ts`. */
export const portalReducers = {
  setSubscriptionBannerTitle(state: AppUtilsState, { payload }: PayloadAction<string>) {
    state.subscriptions.bannerTitle = payload;
  },
  setFeatureModalVisible(state: AppUtilsState, { payload }: PayloadAction<unknown>) {
    state.featureModalVisible = payload;
  },
  setfeatureListModalVisible(state: AppUtilsState, { payload }: PayloadAction<unknown>) {
    state.featureListModalVisible = payload;
  },
};
