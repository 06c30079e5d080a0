import { normalizeSpecs } from '@/core/store/normalise';
import { latestPer } from '@/core/store/workers';
import { getAccountSpecsAPI, getSpecByIdAPI, type SpecsAnswer } from '@/features/data/specList/api/specs';
import {
  getSpecsList,
  getSpecsListFailed,
  getSpecsListSuccess,
  type SpecsListOptions,
} from '@/features/data/specList/state/specs';

async function fetchSpecs(
  { specId, accountId }: SpecsListOptions,
  signal: AbortSignal,
): Promise<SpecsAnswer> {
  if (!specId) return getAccountSpecsAPI({ accountId, signal });
  const { result } = await getSpecByIdAPI({ specId, accountId, signal });
  return { specs: result ? [result] : [] };
}

export const specsWorkers = [
  // Opening a vehicle asks for its one specification, which must not cost the fleet all the others.
  latestPer(
    ({ options }) => options?.specId || 'account',
    getSpecsList,
    async ({ options = {} }: ReturnType<typeof getSpecsList>, { dispatch, signal }) => {
      try {
        dispatch(getSpecsListSuccess(normalizeSpecs(await fetchSpecs(options, signal))));
      } catch (failure) {
        dispatch(getSpecsListFailed(failure));
      }
    },
  ),
];
