import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ReceivedVehicle } from '@/core/records/vehicle';

interface RequestState {
  result: unknown;
  loading: boolean;
  loaded: boolean;
  error: string;
}

export interface VisionInstallerState {
  /** In upper case. It is also the camera's Bluetooth name and its hotspot's SSID. */
  serialNo: string;
  currentVehicle: ReceivedVehicle | null;
  /** Chosen only by those who see several accounts. */
  selectedAccountId: string;
  attachVehicle: RequestState;
  detachVehicle: RequestState;
}

export interface CameraOnVehicle {
  cameraSerialNo: string;
  vehicleId: string;
  accountId: string;
}

type RequestName = 'attachVehicle' | 'detachVehicle';

const NOT_REQUESTED: RequestState = { result: null, loading: false, loaded: false, error: '' };

const initialState: VisionInstallerState = {
  serialNo: '',
  currentVehicle: null,
  selectedAccountId: '',
  attachVehicle: NOT_REQUESTED,
  detachVehicle: NOT_REQUESTED,
};

const started = (name: RequestName) => (state: VisionInstallerState, _: PayloadAction<CameraOnVehicle>) => {
  state[name] = { ...NOT_REQUESTED, loading: true };
};
const succeeded = (name: RequestName) => (state: VisionInstallerState, action: PayloadAction<unknown>) => {
  state[name] = { ...NOT_REQUESTED, loaded: true, result: action.payload };
};
const failed = (name: RequestName) => (state: VisionInstallerState, action: PayloadAction<string>) => {
  state[name] = { ...NOT_REQUESTED, error: action.payload };
};

export const visionInstallerSlice = createSlice({
  name: 'vision-installer',
  initialState,
  reducers: {
    setSerialNo(state, { payload }: PayloadAction<string>) {
      state.serialNo = payload;
    },
    setCurrentVehicleForVisionInstaller(
      state: VisionInstallerState,
      { payload }: PayloadAction<ReceivedVehicle>,
    ) {
      state.currentVehicle = payload;
    },
    setSelectedAccountId(state, { payload }: PayloadAction<string>) {
      // The camera would be registered in the one account and attached to a vehicle of the other.
      if (payload !== state.selectedAccountId) state.currentVehicle = null;
      state.selectedAccountId = payload;
    },
    attachCameraToVehicleStart: started('attachVehicle'),
    attachCameraToVehicleSuccess: succeeded('attachVehicle'),
    attachCameraToVehicleError: failed('attachVehicle'),
    detachCameraFromVehicleStart: started('detachVehicle'),
    detachCameraFromVehicleSuccess: succeeded('detachVehicle'),
    detachCameraFromVehicleError: failed('detachVehicle'),
    clearAllInstallerState: () => initialState,
  },
});

export const {
  setSerialNo,
  setCurrentVehicleForVisionInstaller,
  setSelectedAccountId,
  attachCameraToVehicleStart,
  attachCameraToVehicleSuccess,
  attachCameraToVehicleError,
  detachCameraFromVehicleStart,
  detachCameraFromVehicleSuccess,
  detachCameraFromVehicleError,
  clearAllInstallerState,
} = visionInstallerSlice.actions;
