import { normalizeSpecs } from '@/core/store/normalise';
import { latestPer } from '@/core/store/workers';
import { getAccountSpecsAPI, getSpecByIdAPI, type SpecsAnswer } from '@/features/data/specList/api/specs';
import {
  getSpecsList,
  getSpecsListFailed,
  getSpecsListSuccess,
  type SpecsListOptions,
} from '@/features/data/specList/state/specList';
import { groupSpecsByModel } from '../groupSpecsByModel';

async function fetchSpecs(
  { specId, accountId, token, baseUrl }: SpecsListOptions,
  signal: AbortSignal,
): Promise<SpecsAnswer> {
  const request = { accountId, token, baseUrl, signal };
  if (!specId) return getAccountSpecsAPI(request);
  const answer = await getSpecByIdAPI({ ...request, specId });
  return { ...answer, specs: answer.result ? [answer.result] : [] };
}

/** Opening a vehicle asks for its one specification, which must not cost the fleet all the others. */
export const getSpecListSaga = latestPer(
  ({ options }) => options?.specId || 'account',
  getSpecsList,
  async ({ options = {} }: ReturnType<typeof getSpecsList>, { dispatch, signal }) => {
    try {
      const answer = await fetchSpecs(options, signal);
      const shown: SpecsAnswer = options.showUniqueModels ? groupSpecsByModel(answer) : answer;
      dispatch(getSpecsListSuccess(normalizeSpecs(shown)));
    } catch (failure) {
      dispatch(getSpecsListFailed(failure));
    }
  },
);
