import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { portalReducers } from '../portal/appUtilsState';

/** A reminder about the account's subscriptions; the strip above all screens shows the account's first. */
export interface BadgeInfoRecord {
  /** 1 is due, 2 and 3 are critical. */
  severity?: number | null;
  /** The reminder in one line. */
  header?: string | null;
  title?: string | null;
  body?: string | null;
  note?: string | null;
  /** The whole reminder as sentences, for a record without those parts. */
  message?: string | null;
  /** The viewer may only read the reminder. */
  customer_staff?: boolean | null;
  /** A renewal has been paid and is being processed. */
  ongoing_payment?: boolean | null;
  data?: {
    total_amount?: number | null;
    last_invoice_number?: string | null;
    last_estimate_number?: string | null;
    contact?: { phone?: string | null } | null;
  } | null;
}

export interface AppUtilsState {
  subscriptions: {
    bannerTitle: string;
    subscriptionStripVisbile: boolean;
    notificationData: BadgeInfoRecord | null;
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
    ...portalReducers,
    setSubscriptionStripVisbile(state, { payload }: PayloadAction<boolean>) {
      state.subscriptions.subscriptionStripVisbile = payload;
    },
    setSubscriptionNotificationData(state, { payload }: PayloadAction<BadgeInfoRecord | null>) {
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
