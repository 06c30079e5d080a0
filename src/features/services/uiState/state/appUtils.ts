/*
 * Keeps interface state that screens share: the subscription reminders, the current screen, which
 * modals show and whether a session has expired. The slice joins its own reducers with
 * portalReducers and exports the actions of both. It also answers two shared actions: the end of a
 * session resets all but two fields, while a change of account resets only the subscriptions.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';
import { accountChanged } from '@/core/store/accountChanged';
import { sessionEnded } from '@/core/store/sessionEnded';
import { portalReducers } from '../portal/appUtilsState';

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
  /**
   * Typed as unknown, like the field below, so a reader has to narrow the value before using it;
   * null at the start.
   */
  featureModalVisible: unknown;
  featureListModalVisible: unknown;
  reportsModalVisible: boolean;
  /** A logout has started and nobody has signed in since. */
  isSessionExpired: boolean;
}

/**
 * Both resets below take their values from here, so a new field returns to its start when a
 * session ends unless that case carries it over.
 */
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
  // The first case returns a whole new state, the second changes the draft. Immer allows either,
  // but not both within one case.
  extraReducers: (builder) =>
    builder
      .addCase(sessionEnded, ({ currentScreen, isSessionExpired }) => ({
        ...initialState,
        currentScreen,
        // Stays until somebody signs in, since no reminders may be fetched before.
        isSessionExpired,
      }))
      // A reminder that was opened for the account before would open again, and ask this one to pay.
      .addCase(accountChanged, (state) => {
        // Replaces the whole record, banner title and filter modal included. The shared starting
        // values stay intact, since Immer copies a record before a later reducer writes to it.
        state.subscriptions = initialState.subscriptions;
      }),
});

export const appUtilsReducer = slice.reducer;
/**
 * These names are the keys of the reducers, those from portalReducers included, so renaming a
 * reducer means renaming it here and wherever it is imported.
 */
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
