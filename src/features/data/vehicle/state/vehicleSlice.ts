/*
 * Makes the slice for the details of the vehicle in focus and hands out its action creators.
 * Nearly all reducers come from the portal's set; the visible tabs are handled here. Dispatching
 * one of the exported creators runs the reducer of the same name on an Immer draft of the state,
 * so reducers may assign to it directly.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { portalReducers } from '../portal/vehicleReducers';
import type { VehicleVisibleTabs } from '../types/insights';
import { initialSliceState } from './initialSliceState';

/** Details of the vehicle in focus: small records that change seldom, unlike the fleet. */
export const vehicleSlice = createSlice({
  name: MODULE_IDS.VEHICLE_SLICE,
  initialState: initialSliceState,
  reducers: {
    ...portalReducers,
    // Replaces all tabs at once, so the payload has to carry every flag and not just the one that
    // changes. Standing after the spread, it would also win over a portal reducer of the same
    // name.
    setVehicleVisibleTabs(state, { payload }: PayloadAction<VehicleVisibleTabs>) {
      state.vehicleVisibleTabs = payload;
    },
  },
});

/**
 * createSlice derives each creator and its action type from the reducer's key. A name here must
 * match that key letter for letter, unusual spellings included, and renaming a key changes the
 * type that listeners and tests see.
 */
export const {
  setVehicleVisibleTabs,
  setVehicleSummaryType,
  triggerVehiclesReload,
  resetReloadTimer,
  reloadVehiclesFailed,
  updateVehicleGeoLocation,
  updateVehicleInitialLoc,
  getVehicleAlgoLogsCount,
  updateVehicleHealthAlgoLogsCount,
  getVehicleCurrentAddress,
  updateVehicleCurrentAddress,
  getVehicleDTCHistoryList,
  updateVehicleDTCHistoryList,
  getVehicleEngineHourValue,
  updateVehicleEngineHourValue,
  getVehicleFuelLoss,
  updateVehicleFuelLoss,
  getVehicleBriefDailyReport,
  updateVehicleBriefDailyReport,
  getVehicleBriefData,
  updateVehicleBriefData,
  updateVehicleBriefDataDateRange,
  getVehicleMileageWithLSTFactors,
  updateVehiceMileageWithLSTFactors,
  getNearbyVIdsForNearbyVehicleListSpecs,
  getNearByVehicleListSpecs,
  updateNearByVehicleList,
  getVehicleSummaryLossDetails,
  getVehicleSummaryLossDetailsSuccess,
  getVehicleSummaryLossDetailsFailure,
  getVehicleLossDetailsForIdling,
  getVehicleLossDetailsForIdlingSuccess,
  getVehicleLossDetailsForIdlingFailure,
  resetLossDetailsForIdling,
  getVehicleLossDetailsForTheft,
  getVehicleLossDetailsForTheftSuccess,
  getVehicleLossDetailsForTheftFailure,
  resetLossDetailsForTheft,
  getVehicleLossDetailsForBadHealth,
  getVehicleLossDetailsForBadHealthSuccess,
  getVehicleLossDetailsForBadHealthFailure,
  resetLossDetailsForBadHealth,
  resetVehicleLossDetails,
  setSelectedRow,
  resetSelectedRow,
  setBadHealthDetailsView,
  resetBadHealthDetailsView,
  getTotalVehicleLoss,
  getTotalVehicleLossSuccess,
  getTotalVehicleLossFailure,
} = vehicleSlice.actions;
