import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { NetworkSearch, ServiceNetworkAccount } from '../types';

interface NetworkState {
  /** The nearest first. */
  nearbyServiceAccounts: ServiceNetworkAccount[];
  loading: boolean;
  loaded: boolean;
  error: unknown;
  /** Sheet and markers are shown, whatever becomes of the search. */
  visible: boolean;
}

declare module '@/core/store/appState' {
  interface AppState {
    rudvalenNetwork?: NetworkState;
  }
}

const NOT_SEARCHED = { nearbyServiceAccounts: [], loading: false, loaded: false, error: null };
export const initialNetworkState: NetworkState = { ...NOT_SEARCHED, visible: false };

export const rudvalenNetworkSlice = createSlice({
  name: 'nearbyRudvalenNetwork',
  initialState: initialNetworkState,
  reducers: {
    getNearbyRudvalenNetwork: ({ visible }, _action: PayloadAction<NetworkSearch>) => ({
      ...NOT_SEARCHED,
      visible,
      loading: true,
    }),
    getNearbyRudvalenNetworkSuccess: ({ visible }, { payload }: PayloadAction<ServiceNetworkAccount[]>) => ({
      ...NOT_SEARCHED,
      visible,
      loaded: true,
      nearbyServiceAccounts: payload,
    }),
    getNearbyRudvalenNetworkFailed: ({ visible }, { payload }: PayloadAction<unknown>) => ({
      ...NOT_SEARCHED,
      visible,
      error: payload,
    }),
    setNearbyNetworkVisible(state, { payload }: PayloadAction<boolean>) {
      state.visible = payload;
    },
  },
});

export const {
  getNearbyRudvalenNetwork,
  getNearbyRudvalenNetworkSuccess,
  getNearbyRudvalenNetworkFailed,
  setNearbyNetworkVisible,
} = rudvalenNetworkSlice.actions;
