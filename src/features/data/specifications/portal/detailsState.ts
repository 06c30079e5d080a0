/*
 * Holds the editor's page mode and the specifications belonging to one page of vehicles, along
 * with the actions that load them. A request and a failure both keep the specifications already
 * loaded and change only the status flags, while a success replaces the whole entry. The actions
 * for creating a configuration and for loading vehicle details have no case here, so they leave
 * this state as it is.
 */
import type { Paging } from '@/core/http/fetchAllPages';
import type { VehicleSpec } from '@/core/records/specification';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import type { NormalisedSpecs } from '@/features/data/specList/state/specList';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';
import type { SpecConfigValues } from '../types';

export interface DetailsState {
  /**
   * Undefined until the first action sets it; a reset makes it 0, not undefined.
   */
  pageMode?: number;
  /** The specifications of one page of vehicles. */
  specsByIdNormalized?: {
    /**
     * These fields are optional because the first request creates the entry with `loading` alone.
     */
    loading?: boolean;
    list?: string[];
    hashedList?: Record<string, VehicleSpec>;
    paging?: Paging;
    additional_info_keys?: string[];
    /**
     * Falls back to 0 when the answer carries no status code.
     */
    status?: number | string;
    /**
     * Set by a failure and cleared by the next success; a new request leaves it as it was.
     */
    error?: boolean;
  };
}

export const setSpecsPageMode = flatAction('specs/SET_PAGE_MODE', (value: number) => ({ value }));
export const resetSpecsPageMode = flatAction('specs/RESET_PAGE_MODE');

export const createSpecConfigAction = flatAction('specs/CREATE_SPEC_CONFIG', (body?: SpecConfigValues) => ({
  body,
}));
export const getVehicleSpecDetailsAction = flatAction(
  'specs/GET_VEHICLE_SPEC_DETAILS',
  (body?: VehicleListQuery, options?: VehicleListQuery) => ({ body, options }),
);

export const getSpecsByIdsNormalized = flatAction('specs/GET_SPECS_BY_ID_NORMALIZED', (body?: string[]) => ({
  body,
}));
/**
 * Expects data that is already normalised: ids under `result.specs` and records under
 * `entities.specs`.
 */
export const getSpecsByIdNormalizedSuccess = flatAction(
  'specs/GET_SPECS_BY_ID_NORMALIZED_SUCCESS',
  (data: NormalisedSpecs) => ({ data }),
);
export const getSpecByIdNormalizedFailed = flatAction(
  'specs/GET_SPECS_BY_ID_NORMALIZED_FAILED',
  (error: string) => ({
    error,
  }),
);

const on = casesOf<DetailsState>();

export const detailsReducer = caseReducer<DetailsState>({}, [
  on(setSpecsPageMode, (_, { value }) => ({ pageMode: value })),
  on(resetSpecsPageMode, () => ({ pageMode: 0 })),
  on(getSpecsByIdsNormalized, (state) => ({
    specsByIdNormalized: { ...state.specsByIdNormalized, loading: true },
  })),
  on(getSpecsByIdNormalizedSuccess, (_, { data: { result, entities } }) => ({
    specsByIdNormalized: {
      list: result.specs,
      hashedList: entities.specs ?? {},
      paging: result.paging ?? {},
      additional_info_keys: result.additional_info_keys ?? [],
      status: result.status?.code ?? 0,
      loading: false,
      error: false,
    },
  })),
  on(getSpecByIdNormalizedFailed, (state) => ({
    specsByIdNormalized: { ...state.specsByIdNormalized, loading: false, error: true },
  })),
]);
