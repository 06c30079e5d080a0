import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { sessionEnded } from '@/core/store/sessionEnded';
import type { SubscriptionItem, SubscriptionListQuery, SubscriptionStatus } from '../types';
import { getSubscriptionsCount } from './subscriptions';

export interface RenewalList {
  /** Of its due and overdue items that aren't cancelled, in the list's order. */
  subscriptionIds: string[];
  list: SubscriptionItem[];
}

export interface RenewalCounts {
  due: number;
  overdue: number;
  /** These two only when there are any. */
  safeCustody?: number;
  suspended?: number;
}

/** Which of an account's subscriptions are to be renewed. */
interface VehicleSelectState {
  result: RenewalList | null;
  loaded: boolean;
  loading: boolean;
  error: unknown;
  selectedIds: string[];
  /** Empty while only the selected items are shown. */
  currentFilterStatus: SubscriptionStatus[];
  searchText: string;
  showOnlySelected: boolean;
  counts: RenewalCounts | null;
  /** Whose counts these are. */
  countsAccountId?: string | null;
  inactiveListModalVisible: boolean;
}

declare module '@/core/store/appState' {
  interface AppState {
    vehicleSelect?: VehicleSelectState;
  }
}

/** What ends with a visit of the renewal screen. */
const noVisit = {
  result: null,
  loaded: false,
  loading: false,
  error: null,
  selectedIds: [],
  currentFilterStatus: ['due', 'overdue'],
  searchText: '',
  showOnlySelected: false,
};

const initialState: VehicleSelectState = { ...noVisit, counts: null, inactiveListModalVisible: false };

/** Reads the list anew while it stays on screen, and selects nothing. */
export const refreshVehicleSelect = createAction<SubscriptionListQuery>(
  'subscriptionsVehicleSelect/refreshVehicleSelect',
);

const slice = createSlice({
  name: 'subscriptionsVehicleSelect',
  initialState,
  reducers: {
    getVehicleSelect: (state, _action: PayloadAction<SubscriptionListQuery>) => ({
      ...state,
      loading: true,
      loaded: false,
      result: null,
      error: null,
    }),
    getVehicleSelectSuccess: (state, { payload }: PayloadAction<RenewalList>) => ({
      ...state,
      loading: false,
      loaded: true,
      result: payload,
      error: null,
    }),
    getVehicleSelectFailed: (state, { payload }: PayloadAction<unknown>) => ({
      ...state,
      loading: false,
      loaded: false,
      result: null,
      error: payload,
    }),
    setSelectedIds(state, { payload }: PayloadAction<string[]>) {
      state.selectedIds = payload;
    },
    handleSelectedIds(state, { payload: id }: PayloadAction<string>) {
      if (state.selectedIds.includes(id)) state.selectedIds = state.selectedIds.filter((held) => held !== id);
      else state.selectedIds.push(id);
    },
    setCurrentFilterStatus(state, { payload }: PayloadAction<SubscriptionStatus[]>) {
      state.currentFilterStatus = payload;
    },
    setSearchText(state, { payload }: PayloadAction<string>) {
      state.searchText = payload;
    },
    setShowOnlySelected(state, { payload }: PayloadAction<boolean>) {
      state.showOnlySelected = payload;
    },
    setInactiveListModalVisible(state, { payload }: PayloadAction<boolean>) {
      state.inactiveListModalVisible = payload;
    },
    setSubscriptionCount(state, { payload }: PayloadAction<RenewalCounts>) {
      state.counts = payload;
    },
    resetSelectState: (state) => ({ ...state, ...noVisit }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(getSubscriptionsCount, (state, { payload: { accountId } }) => {
        if (accountId !== state.countsAccountId) state.counts = null;
        state.countsAccountId = accountId;
      })
      .addCase(sessionEnded, () => initialState),
});

export const vehicleSelectReducer = slice.reducer;
export const {
  getVehicleSelect,
  getVehicleSelectSuccess,
  getVehicleSelectFailed,
  setSelectedIds,
  handleSelectedIds,
  setCurrentFilterStatus,
  setSearchText,
  setShowOnlySelected,
  setInactiveListModalVisible,
  setSubscriptionCount,
  resetSelectState,
} = slice.actions;
