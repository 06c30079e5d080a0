/*
 * Loads a page of vehicles and then the specifications they refer to. The first worker stores the
 * vehicles and dispatches the action that starts the second, so a failure in the second step
 * leaves the vehicle list in place.
 */
import { normalizeSpecs } from '@/core/store/normalise';
import { latest } from '@/core/store/workers';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { failureText } from '@/features/data/vehicle/failureText';
import { normalizeVehicleListResponse } from '@/features/data/vehicle/normalizeVehicleListResponse';
import {
  getVehiclListPaginationFailed,
  getVehiclListPaginationSuccess,
} from '@/features/data/vehicle/portal/listActions';
import {
  getSpecByIdNormalizedFailed,
  getSpecsByIdNormalizedSuccess,
  getSpecsByIdsNormalized,
  getVehicleSpecDetailsAction,
} from './detailsState';
import { setSnackBar } from './formActions';
import { getSpecsByIdsAPI } from './search';

/**
 * Skips missing and empty ids and keeps the first of each duplicate: ids a, null, a, b give [a,
 * b]. A null list gives an empty array.
 */
export const generateUniqueSpecIds = (vehicles?: readonly { spec_id?: string | null }[] | null): string[] => [
  ...new Set((vehicles ?? []).flatMap(({ spec_id }) => spec_id || [])),
];

export const getVehicleSpecDetailsSaga = latest(
  getVehicleSpecDetailsAction,
  async ({ body, options }, { dispatch, signal }) => {
    try {
      // Where both name the same field, `options` wins over `body`.
      const answer = await getVehicleListAPI({ ...body, ...options, signal });
      dispatch(getVehiclListPaginationSuccess(normalizeVehicleListResponse(answer)));
      dispatch(getSpecsByIdsNormalized(generateUniqueSpecIds(answer.v)));
    } catch (failure) {
      dispatch(
        getVehiclListPaginationFailed(failureText(failure, 'Something went wrong, Please try again!')),
      );
    }
  },
);

export const getNormailzedSpecsByIdSaga = latest(
  getSpecsByIdsNormalized,
  async ({ body: specIds = [] }, { dispatch, signal }) => {
    try {
      // The page size equals the number of ids, so one page has room for a specification per id.
      const answer = await getSpecsByIdsAPI({ specIds, psize: specIds.length, pnum: 1, signal });
      dispatch(getSpecsByIdNormalizedSuccess(normalizeSpecs(answer)));
    } catch (failure) {
      const text = failureText(failure, 'Some errror occured');
      dispatch(getSpecByIdNormalizedFailed(text));
      dispatch(setSnackBar(true, text, 'error'));
    }
  },
);
