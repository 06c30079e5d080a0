import type { PayloadAction } from '@reduxjs/toolkit';
import type { ConfigOverrides } from '@/core/config/configStore';
import type { AppState } from '@/core/store/appState';
import type { DevicePage, Failed, IdeviceSliceState, ListFilters } from '../state/ideviceSlice';
import type {
  AvailabilityOptions,
  Fields,
  FilteredListOptions,
  McCodeOptions,
  RawLogFilters,
  RawLogOptions,
  RawLogRecord,
} from '../types';

export const selectIdeviceFilters = (state: AppState) => state.ideviceSlice?.idevicelist.filters;

export const NO_UPGRADE = { sending: false, sent: false, error: null };
export const NO_STATUS_LOGS = { isLoading: false, hasError: false, logs: [] };

/** Joined in the slice of `ideviceSlice.ts`. */
export const portalReducers = {
  setCurrentDeviceForLogs({ logs }: IdeviceSliceState, { payload }: PayloadAction<RawLogFilters['idevice']>) {
    logs.filters.idevice = payload;
  },
  ideviceVersionUpgrade(
    state: IdeviceSliceState,
    _: PayloadAction<{ imei: string; body: Fields; options?: ConfigOverrides }>,
  ) {
    state.ideviceUpgradeCOTA = { ...NO_UPGRADE, sending: true };
  },
  ideviceVersionUpgradeSuccess(state: IdeviceSliceState, _: PayloadAction<unknown>) {
    state.ideviceUpgradeCOTA = { ...NO_UPGRADE, sent: true };
  },
  ideviceVersionUpgradeFailed(
    state: IdeviceSliceState,
    { payload: error }: PayloadAction<string | undefined>,
  ) {
    state.ideviceUpgradeCOTA = { ...NO_UPGRADE, error };
  },
  resetideviceUpgradeCOTAForm(state: IdeviceSliceState) {
    state.ideviceUpgradeCOTA = NO_UPGRADE;
  },
  getIdeviceAvailabilityCount(state: IdeviceSliceState, _: PayloadAction<AvailabilityOptions | undefined>) {
    state.ideviceAvailabilityCount.fetching = true;
  },
  setIdeviceAvailabilityCount(state: IdeviceSliceState, { payload: data }: PayloadAction<unknown>) {
    Object.assign(state.ideviceAvailabilityCount, { fetching: false, data });
  },
  setIdeviceAvailabilityCountError(state: IdeviceSliceState, { payload: error }: Failed) {
    Object.assign(state.ideviceAvailabilityCount, { fetching: false, error });
  },
  getIdeviceMCCode(state: IdeviceSliceState, _: PayloadAction<McCodeOptions>) {
    state.ideviceMCCode.fetching = true;
  },
  setIdeviceMCCode(state: IdeviceSliceState, { payload }: PayloadAction<Fields>) {
    Object.assign(state.ideviceMCCode, payload, { fetching: false });
  },
  setIdeviceMCCodeError(state: IdeviceSliceState, { payload: error }: Failed) {
    Object.assign(state.ideviceMCCode, { fetching: false, error });
  },
  getIdeviceList(state: IdeviceSliceState, _: PayloadAction<FilteredListOptions | undefined>) {
    state.idevicelist.fetching = true;
  },
  getIdeviceListSuccess(state: IdeviceSliceState, { payload }: PayloadAction<DevicePage>) {
    Object.assign(state.idevicelist, payload, { fetching: false });
  },
  setIdeviceListFailed(state: IdeviceSliceState, { payload: error }: Failed) {
    Object.assign(state.idevicelist, { fetching: false, error });
  },
  setIdeviceListFilters(state: IdeviceSliceState, { payload }: PayloadAction<Partial<ListFilters>>) {
    Object.assign(state.idevicelist.filters, payload);
  },
  toggleShowAllIdevices({ idevicelist: { filters } }: IdeviceSliceState) {
    filters.showAll = !filters.showAll;
  },
  setShowAllFilters(state: IdeviceSliceState, { payload }: PayloadAction<boolean>) {
    state.idevicelist.filters.showAll = payload;
  },
  setIdeviceQuery(state: IdeviceSliceState, { payload }: PayloadAction<{ query?: string }>) {
    state.idevicelist.filters.query = payload.query || '*';
  },
  getDeviceStatusLogs(state: IdeviceSliceState, _: PayloadAction<RawLogOptions>) {
    state.deviceStatusLogs = { ...NO_STATUS_LOGS, isLoading: true };
  },
  getDeviceStatusLogsSuccess(state: IdeviceSliceState, { payload: logs }: PayloadAction<RawLogRecord[]>) {
    state.deviceStatusLogs = { ...NO_STATUS_LOGS, logs };
  },
  getDeviceStatusLogsFailed(state: IdeviceSliceState) {
    state.deviceStatusLogs = { ...NO_STATUS_LOGS, hasError: true };
  },
  resetDeviceStatusLogs(state: IdeviceSliceState) {
    state.deviceStatusLogs = NO_STATUS_LOGS;
  },
};
