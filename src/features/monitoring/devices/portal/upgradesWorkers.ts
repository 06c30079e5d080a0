import { asFailure, messageOf } from '@/core/http/failure';
import { every, latest } from '@/core/store/workers';
import { failureText } from '@/features/data/vehicle/failureText';
import { setModalState } from '@/features/services/uiState/modal/state/modalActions';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { snackbarMessageGenerator } from '@/ui/controls/snackbarMessage';
import { getIdeviceUpgradeLogsSuccess } from '../state/idevice';
import { ideviceActions as actions } from '../state/ideviceSlice';
import { getIdeviceUpgradeLogs, getIdeviceUpgradeLogsFailed } from './ideviceActions';
import { SINGLE_COTA_MODAL_ID } from './upgradeOptions';
import { getIdeviceMcCodeApi, getIdeviceUpgradeLogsAPI, updateIdeviceVersion } from './upgradesRequests';

export const getIdeviceUpgradeLogsSaga = latest(
  getIdeviceUpgradeLogs,
  async ({ imei, options }, { dispatch, getState, signal }) => {
    // The reducer has stored the action's own page by now.
    const { pnum, psize } = getState().idevice?.ideviceUpgradeLogs ?? {};
    try {
      const request = { ...options, imei: options?.imei ?? imei, pnum, psize, signal };
      dispatch(getIdeviceUpgradeLogsSuccess(await getIdeviceUpgradeLogsAPI(request)));
    } catch (failure) {
      dispatch(getIdeviceUpgradeLogsFailed(failureText(failure, 'Some error ocurred')));
    }
  },
);

export const upgradeIdviceVersionSaga = latest(
  actions.ideviceVersionUpgrade,
  async ({ payload: { imei, body, options } }, { dispatch }) => {
    try {
      const answer = await updateIdeviceVersion(imei, body, options);
      dispatch(setModalState(SINGLE_COTA_MODAL_ID, { open: false }));
      const message = 'Cota upgrade scheduled successfully.';
      const anchorOrigin = { vertical: 'bottom', horizontal: 'right' } as const;
      dispatch(setSnackbarObj(snackbarMessageGenerator({ message, anchorOrigin })));
      dispatch(actions.ideviceVersionUpgradeSuccess(answer));
    } catch (failure) {
      const { msg, status } = asFailure<{ msg: string; status: { message?: string } }>(failure);
      dispatch(actions.ideviceVersionUpgradeFailed(msg || status?.message || messageOf(failure)));
    }
  },
);

export const getIdeviceMcCodeSaga = every(actions.getIdeviceMCCode, async ({ payload }, { dispatch }) => {
  try {
    dispatch(actions.setIdeviceMCCode({ [payload.controller_type]: await getIdeviceMcCodeApi(payload) }));
  } catch (error) {
    dispatch(actions.setIdeviceMCCodeError({ error }));
  }
});
