import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import type { VehicleSpec } from '@/core/records/specification';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { failureAction, flatAction } from '@/core/store/flatAction';

export interface SpecListState {
  /** Only grows: those of an account that was left stay beside the new ones. */
  hashedSpecs: Record<string, VehicleSpec>;
  /** In the order of arrival, with repeats. */
  list: string[];
  paging?: Paging;
  loading?: boolean;
  loaded?: boolean;
  error?: unknown;
  /** The status above is shared with the catalogues, whose success would hide this. */
  hasListFailed?: boolean;
}

export interface SpecsListOptions extends ConfigOverrides {
  /** Asks for this one alone instead of all of the account's. */
  specId?: string;
  /** Keeps one specification of each model. */
  showUniqueModels?: boolean;
}

export interface NormalisedSpecs {
  result: ResponseEnvelope & { specs: string[]; paging?: Paging; additional_info_keys?: string[] | null };
  entities: { specs?: Record<string, VehicleSpec> };
}

export const getSpecsList = flatAction('specs/GET_SPECS_LIST', (options?: SpecsListOptions) => ({ options }));
export const getSpecsListSuccess = flatAction(
  'specs/GET_SPECS_LIST_SUCCESS',
  (specs: NormalisedSpecs, retainList: boolean = true) => ({ specs, retainList }),
);
export const getSpecsListFailed = failureAction('specs/GET_SPECS_LIST_FAILED');

const on = casesOf<SpecListState>();

export const specListReducer = caseReducer<SpecListState>({ hashedSpecs: {}, list: [] }, [
  on(getSpecsList, ({ hasListFailed }, { options }) => ({
    loading: true,
    loaded: false,
    error: null,
    // One vehicle's specification doesn't make up for the account's.
    hasListFailed: Boolean(options?.specId && hasListFailed),
  })),
  on(getSpecsListSuccess, ({ hashedSpecs, list }, { specs: { result, entities }, retainList }) => ({
    hashedSpecs: { ...hashedSpecs, ...entities.specs },
    list: retainList ? [...list, ...result.specs] : result.specs,
    paging: { ...result.paging },
    loading: false,
    loaded: true,
    error: null,
  })),
  on(getSpecsListFailed, (_state, { error }) => ({
    loading: false,
    loaded: false,
    error,
    hasListFailed: true,
  })),
]);
