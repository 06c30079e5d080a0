import { getConfig } from '@/core/config/configStore';
import { sendOnce } from '@/core/http/sendOnce';
import type { NightDrivingConfig, StoredNightRule } from '@/core/records/account';
import { save } from '@/core/store/workers';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { snackbarMessageGenerator } from '@/ui/controls/snackbarMessage';
import { getAccountConfigAPI } from './api/accountConfig';
import { addAccountAlertConfigAPI } from './api/addAccountAlertConfig';
import { fetchAccountConfig } from './state/accountConfig';
import {
  openNightDrivingModal,
  setAlertConfig,
  setAlertConfigFailed,
  setAlertConfigSuccess,
} from './state/alertConfig';

const UPDATED = snackbarMessageGenerator({
  message: 'Successfully Updated Night Driving Config.',
  autoHideDuration: 4000,
  anchorOrigin: { vertical: 'bottom', horizontal: 'right' },
});

const isSameRule = (kept: StoredNightRule | null | undefined, sent: NightDrivingConfig['config']) =>
  kept?.times?.start?.hour === sent.times.start.hour &&
  kept.times.end?.hour === sent.times.end.hour &&
  kept.time_limit === sent.time_limit;

const submit = sendOnce(addAccountAlertConfigAPI, async ({ body: { configs, account_id } }) => {
  const answer = await getAccountConfigAPI({ accountId: account_id });
  const kept = answer.result?.alert_config?.unscheduled_driving?.config;
  return configs.every(({ config }) => isSameRule(kept, config)) && answer;
});

export const submitAlertConfig = save(
  setAlertConfig,
  { failureText: 'Failed to set alert config', oneAtATime: true },
  async (_sent, { dispatch, getState }) => {
    const { alertConfig, alert } = getState();
    // Whoever has only their own account never chooses one: they have nothing but its id.
    const { account, accountId } = getConfig();
    const account_id = account?.id || account?.accountId || accountId;
    try {
      if (!account_id) throw new Error('No account is selected');
      const answer = await submit({
        body: { configs: alertConfig?.configs ?? [], account_id },
      });
      const rules = answer.result?.alert_config;
      if (!rules?.unscheduled_driving) throw answer;
      dispatch(setAlertConfigSuccess(rules));
    } catch (failure) {
      dispatch(setAlertConfigFailed(failure));
      throw failure;
    }
    dispatch(setSnackbarObj(UPDATED));
    dispatch(fetchAccountConfig());
    if (alert?.openNightDrivingModal) dispatch(openNightDrivingModal());
  },
);
