import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { ModelSummaryRow } from '../types';

export interface Summary<Data> {
  loading: boolean;
  errorMessage: string | null;
  data: Data | null;
}

type MileageSummary = Summary<Partial<ModelSummaryRow>>;
/** By specification id. */
type ModelSummary = Summary<
  Record<string, Partial<Record<'totalDistance' | 'totalFuel' | 'mileage', number | null>>>
>;

/** Milliseconds. */
interface Period {
  start?: number;
  end?: number;
}

/** The request reads `start` and `end`, the state keeps `startTime` and `endTime`: callers give both. */
interface ModelSummaryRequest extends Period {
  specIds: string[];
  startTime?: number | null;
  endTime?: number | null;
}

export interface SummariesState {
  updateVehicleMileageSummaryForSpec: MileageSummary;
  vehicleSpecModelSummary: ModelSummary & Omit<ModelSummaryRequest, keyof Period>;
}

const UNASKED = { loading: false, errorMessage: null, data: null };

export const initialSliceState: SummariesState = {
  updateVehicleMileageSummaryForSpec: UNASKED,
  vehicleSpecModelSummary: { ...UNASKED, startTime: null, endTime: null, specIds: [] },
};

const slice = createSlice({
  name: MODULE_IDS.SPECS_SLICE,
  initialState: initialSliceState,
  reducers: {
    getMileageSummaryForSpec(state, _: PayloadAction<Period & { specId?: string }>) {
      state.updateVehicleMileageSummaryForSpec = { ...UNASKED, loading: true };
    },
    updateVehicleMileageSummaryForSpec(state, { payload }: PayloadAction<MileageSummary>) {
      state.updateVehicleMileageSummaryForSpec = payload;
    },
    getVehicleSpecModelSummary(
      state,
      { payload: { startTime, endTime, specIds } }: PayloadAction<ModelSummaryRequest>,
    ) {
      Object.assign(state.vehicleSpecModelSummary, {
        loading: true,
        errorMessage: null,
        startTime,
        endTime,
        specIds,
      });
    },
    updateVehicleSpecModelSummary(state, { payload }: PayloadAction<ModelSummary>) {
      Object.assign(state.vehicleSpecModelSummary, payload);
    },
  },
});

export const {
  getMileageSummaryForSpec,
  updateVehicleMileageSummaryForSpec,
  getVehicleSpecModelSummary,
  updateVehicleSpecModelSummary,
} = slice.actions;
export const summariesReducer = slice.reducer;
