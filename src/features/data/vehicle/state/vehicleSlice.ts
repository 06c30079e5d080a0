import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { VehicleGeo, VehicleVisibleTabs } from '../types/insights';
import type { VehicleListBody } from '../types/list';
import { insightCases } from './cases/insights';
import { lossCases } from './cases/losses';
import { initialSliceState } from './initialSliceState';

/** Details of the vehicle in focus: small records that change seldom, unlike the fleet. */
export const vehicleSlice = createSlice({
  name: MODULE_IDS.VEHICLE_SLICE,
  initialState: initialSliceState,
  reducers: {
    setVehicleVisibleTabs(state, { payload }: PayloadAction<VehicleVisibleTabs>) {
      state.vehicleVisibleTabs = payload;
    },
    setVehicleSummaryType(state, { payload }: PayloadAction<string>) {
      state.vehicleSummaryType = payload;
    },

    triggerVehiclesReload({ reloadVehicles }, _: PayloadAction<VehicleListBody | undefined>) {
      reloadVehicles.reloading = true;
    },
    resetReloadTimer({ reloadVehicles }) {
      reloadVehicles.reloading = false;
      reloadVehicles.resetTimer += 1;
    },
    reloadVehiclesFailed(state, { payload }: PayloadAction<unknown>) {
      state.reloadVehicles = {
        reloading: false,
        resetTimer: state.reloadVehicles.resetTimer + 1,
        error: payload,
      };
    },

    updateVehicleGeoLocation(state, { payload }: PayloadAction<Partial<VehicleGeo>>) {
      const { speed = null, hd = null, loc = null, laststateTimestamp = null } = payload;
      state.vehicleGeoLocation.vehicleGeo = { speed, hd, loc, laststateTimestamp };
    },
    updateVehicleInitialLoc(state, { payload: { lat, lng } }: PayloadAction<{ lat: number; lng: number }>) {
      state.vehicleGeoLocation.initialLoc = { lat, lng };
    },

    ...insightCases,
    ...lossCases,
  },
});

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
