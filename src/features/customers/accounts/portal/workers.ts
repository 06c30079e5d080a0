import { isSuccess } from '@/core/http/envelope';
import { asFailure } from '@/core/http/failure';
import { normalizeAccounts } from '@/core/store/normalise';
import { latest } from '@/core/store/workers';
import { getAccountListAPI } from '@/features/data/accountList/api/accountList';
import { dealersList } from '@/features/data/accountList/portal/accountListActions';
import { accountsListFailed, accountsListSuccess } from '@/features/data/accountList/state/accountList';
import { normalizeAccountList } from '@/features/data/accountList/state/normalizeAccountList';
import { OPEN_STAGES } from '@/features/data/accountList/types';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { snackbarMessageGenerator } from '@/ui/controls/snackbarMessage';
import {
  accountSearch,
  accountSearchFailed,
  accountSearchSuccess,
  getEldUrl,
  getEldUrlFailed,
  getEldUrlSuccess,
} from './actions';
import { getEldSigninUrlAPI } from './eldSigninUrl';

export const portalWorkers = [
  latest(accountSearch, async ({ body }, { dispatch, signal }) => {
    try {
      const answer = await getAccountListAPI({ ...body, psize: 10, signal });
      dispatch(accountSearchSuccess(normalizeAccounts(answer)));
    } catch (failure) {
      dispatch(accountSearchFailed(failure));
    }
  }),

  latest(dealersList, async ({ body }, { dispatch, signal }) => {
    try {
      const answer = await getAccountListAPI({ stage: OPEN_STAGES, ...body, signal });
      dispatch(accountsListSuccess(normalizeAccountList(answer), { concat: true }));
    } catch (failure) {
      dispatch(accountsListFailed(failure));
    }
  }),

  latest(getEldUrl, async (_action, { dispatch }) => {
    try {
      const answer = await getEldSigninUrlAPI();
      if (!isSuccess(answer)) throw answer;
      dispatch(getEldUrlSuccess(answer?.data?.signin_url));
    } catch (failure) {
      const message = asFailure(failure).message || 'Fetching ELD url failed.';
      const anchorOrigin = { vertical: 'top', horizontal: 'center' } as const;
      dispatch(getEldUrlFailed(message));
      dispatch(setSnackbarObj(snackbarMessageGenerator({ message, severity: 'error', anchorOrigin })));
    }
  }),
];
