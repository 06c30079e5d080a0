import { requireSuccess } from '@/core/http/envelope';
import { getDemoAwareVehicleId } from '@/core/store/accessors';
import { latest } from '@/core/store/workers';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { type SnackbarObj, snackbarMessageGenerator } from '@/ui/controls/snackbarMessage';
import { getFuelInfoAPI } from './api/getFuelInfo';
import { ignoreAlertAPI, ignoreProbableVariationAPI } from './api/ignoreAlert';
import { getFuelInfo, ignoreAlertAction, setError, setFuelInfo } from './state/fuel';
import { DEFAULT_PERIOD } from './tankPeriod';

export const loadFuelInfoWorker = latest(getFuelInfo, async ({ payload }, { dispatch, getState, signal }) => {
  const { startTime, endTime } = getState().fuel?.timing ?? DEFAULT_PERIOD;
  try {
    const answer = await getFuelInfoAPI({
      vid: getDemoAwareVehicleId(payload.vehicleId, 'fuel'),
      start: startTime,
      end: endTime,
      ignore: payload.isIgnored,
      verified: payload.isVerified,
      testIndex: true,
      accountId: payload.accountId,
      signal,
    });
    dispatch(setFuelInfo(requireSuccess(answer)));
  } catch (error) {
    dispatch(setError({ error }));
  }
});

export const ignoreAlertsWorker = latest(ignoreAlertAction, async ({ payload }, { dispatch }) => {
  const { action, alert, value } = payload;
  const [subject, send] =
    action === 'alert' ? ['Alert', ignoreAlertAPI] : ['Variation', ignoreProbableVariationAPI];
  const verb = value ? 'Included' : 'Ignored';
  const tell = (message: string, severity: SnackbarObj['severity']) =>
    dispatch(setSnackbarObj(snackbarMessageGenerator({ message, severity })));
  try {
    await send({
      alertId: alert,
      body: { is_ignored: !value, reason: 'Ignored by observation, human feedback' },
    });
    tell(`${subject} ${verb} Successfully!`, 'success');
  } catch {
    tell(`Failed to ${verb} ${subject}!`, 'error');
  }
});
