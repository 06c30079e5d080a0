/*
 * Sends the user's judgement of an event to the back end and tells the outcome in a snackbar. The
 * payload's `action` picks both the address and the subject of the message, its `value` the verb.
 */
import { latest } from '@/core/store/workers';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { type SnackbarObj, snackbarMessageGenerator } from '@/ui/controls/snackbarMessage';
import { ignoreAlertAction } from '../state/fuel';
import { ignoreAlertAPI, ignoreProbableVariationAPI } from './ignoreAlert';

export const ignoreAlertsWorker = latest(ignoreAlertAction, async ({ payload }, { dispatch }) => {
  const { action, alert, value } = payload;
  const [subject, send] =
    action === 'alert' ? ['Alert', ignoreAlertAPI] : ['Variation', ignoreProbableVariationAPI];
  const verb = value ? 'Included' : 'Ignored';
  const tell = (message: string, severity: SnackbarObj['severity']) =>
    dispatch(setSnackbarObj(snackbarMessageGenerator({ message, severity })));
  try {
    // `value` means "include" while the back end asks for "ignored", hence the negation. A refusal
    // such as code 500 rejects too and ends in the catch.
    await send({
      alertId: alert,
      body: { is_ignored: !value, reason: 'Ignored by observation, human feedback' },
    });
    tell(`${subject} ${verb} Successfully!`, 'success');
  } catch {
    tell(`Failed to ${verb} ${subject}!`, 'error');
  }
});
