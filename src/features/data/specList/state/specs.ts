import type { Paging } from '@/core/http/fetchAllPages';
import type { VehicleSpec } from '@/core/records/specification';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';

export interface SpecsState {
  /** Only grows: those of an account that was left stay beside the new ones. */
  hashedSpecs: Record<string, VehicleSpec>;
  /** In the order of arrival, with repeats. */
  list: string[];
  paging?: Paging;
  loading?: boolean;
  loaded?: boolean;
  error?: unknown;
}

export interface SpecsListOptions {
  /** Asks for this one alone instead of all of the account's. */
  specId?: string;
  accountId?: string | null;
}

interface NormalisedSpecs {
  result: { specs: string[]; paging?: Paging };
  entities: { specs?: Record<string, VehicleSpec> };
}

export const getSpecsList = flatAction('specs/GET_SPECS_LIST', (options?: SpecsListOptions) => ({ options }));
export const getSpecsListSuccess = flatAction(
  'specs/GET_SPECS_LIST_SUCCESS',
  (specs: NormalisedSpecs, retainList: boolean = true) => ({ specs, retainList }),
);
export const getSpecsListFailed = flatAction('specs/GET_SPECS_LIST_FAILED', (error: unknown) => ({ error }));

const on = casesOf<SpecsState>();

export const specsReducer = caseReducer<SpecsState>({ hashedSpecs: {}, list: [] }, [
  on(getSpecsList, () => ({ loading: true, loaded: false, error: null })),
  on(getSpecsListSuccess, ({ hashedSpecs, list }, { specs: { result, entities }, retainList }) => ({
    hashedSpecs: { ...hashedSpecs, ...entities.specs },
    list: retainList ? [...list, ...result.specs] : result.specs,
    paging: { ...result.paging },
    loading: false,
    loaded: true,
    error: null,
  })),
  on(getSpecsListFailed, (_state, { error }) => ({ loading: false, loaded: false, error })),
]);
