import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A notice about the account's subscriptions, of which the strip above all screens shows the first. */
export type SubscriptionNotice = Record<string, unknown>;

export interface AppUtilsState {
  subscriptions: {
    bannerTitle: string;
    subscriptionStripVisbile: boolean;
    notificationData: SubscriptionNotice | null;
    subsModalVisible: boolean;
    filterModalVisible: boolean;
    cancelSubsModalVisible: boolean;
  };
  currentScreen: string;
  featureModalVisible: unknown;
  featureListModalVisible: unknown;
  reportsModalVisible: boolean;
  /** A logout has started and nobody has signed in since. */
  isSessionExpired: boolean;
}

const initialState: AppUtilsState = {
  subscriptions: {
    bannerTitle: 'Subscriptions Due',
    subscriptionStripVisbile: false,
    notificationData: null,
    subsModalVisible: false,
    filterModalVisible: false,
    cancelSubsModalVisible: false,
  },
  currentScreen: '',
  featureModalVisible: null,
  featureListModalVisible: null,
  reportsModalVisible: false,
  isSessionExpired: false,
};

const slice = createSlice({
  name: 'appUtils',
  initialState,
  reducers: {
    setSubscriptionStripVisbile(state, { payload }: PayloadAction<boolean>) {
      state.subscriptions.subscriptionStripVisbile = payload;
    },
    setSubscriptionBannerTitle(state, { payload }: PayloadAction<string>) {
      state.subscriptions.bannerTitle = payload;
    },
    setSubscriptionNotificationData(state, { payload }: PayloadAction<SubscriptionNotice | null>) {
      state.subscriptions.notificationData = payload;
    },
    setSubsModalVisible(state, { payload }: PayloadAction<boolean>) {
      state.subscriptions.subsModalVisible = payload;
    },
    setFilterModalVisible(state, { payload }: PayloadAction<boolean>) {
      state.subscriptions.filterModalVisible = payload;
    },
    setCancelSubsModalVisible(state, { payload }: PayloadAction<boolean>) {
      state.subscriptions.cancelSubsModalVisible = payload;
    },
    setCurrentScreen(state, { payload }: PayloadAction<string>) {
      state.currentScreen = payload;
    },
    setFeatureModalVisible(state, { payload }: PayloadAction<unknown>) {
      state.featureModalVisible = payload;
    },
    setfeatureListModalVisible(state, { payload }: PayloadAction<unknown>) {
      state.featureListModalVisible = payload;
    },
    setReportsModalVisible(state, { payload }: PayloadAction<boolean>) {
      state.reportsModalVisible = payload;
    },
    setIsSessionExpired(state, { payload }: PayloadAction<boolean>) {
      state.isSessionExpired = payload;
    },
  },
});

export const appUtilsReducer = slice.reducer;
export const {
  setSubscriptionStripVisbile,
  setSubscriptionBannerTitle,
  setSubscriptionNotificationData,
  setSubsModalVisible,
  setFilterModalVisible,
  setCancelSubsModalVisible,
  setCurrentScreen,
  setFeatureModalVisible,
  setfeatureListModalVisible,
  setReportsModalVisible,
  setIsSessionExpired,
} = slice.actions;
