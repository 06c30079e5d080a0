import { latest } from '@/core/store/workers';
import { failed } from '@/features/data/vehicle/failureText';
import { getModelSummaryAPI, type ModelSummaryOptions } from './reports';
import {
  getMileageSummaryForSpec,
  getVehicleSpecModelSummary,
  updateVehicleMileageSummaryForSpec,
  updateVehicleSpecModelSummary,
} from './summariesState';

/** An answer without rows is a failure too. */
async function fetchRows(options: ModelSummaryOptions, signal: AbortSignal, ownText: string) {
  try {
    const { result: rows } = await getModelSummaryAPI(options, signal);
    if (!rows?.length) throw new Error(ownText);
    return { rows, loading: false, errorMessage: null };
  } catch (failure) {
    return { rows: undefined, ...failed(failure, ownText) };
  }
}

export const vehicleSummaryMileageSaga = latest(
  getMileageSummaryForSpec,
  async ({ payload }, { dispatch, signal }) => {
    const ownText = 'Error occured while getting vehicle mileage summary data.';
    const { rows, ...status } = await fetchRows(payload, signal, ownText);
    dispatch(updateVehicleMileageSummaryForSpec({ ...status, data: rows ? (rows[0] ?? {}) : null }));
  },
);

export const vehicleSpecModelSummarySaga = latest(
  getVehicleSpecModelSummary,
  async ({ payload: { specIds, start, end } }, { dispatch, signal }) => {
    const ownText = 'Error occurred while getting vehicle spec model summary data.';
    const { rows = [], ...status } = await fetchRows(
      { specId: specIds.join(','), start, end },
      signal,
      ownText,
    );
    const data = Object.fromEntries(
      rows.map(({ spec_id, total_distance: totalDistance, total_fuel: totalFuel, mileage }) => [
        spec_id,
        { totalDistance, totalFuel, mileage },
      ]),
    );
    dispatch(updateVehicleSpecModelSummary({ ...status, data }));
  },
);
