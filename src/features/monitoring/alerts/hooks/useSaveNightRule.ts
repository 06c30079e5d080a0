import { useDispatch } from 'react-redux';
import { setAlertConfig, setNightDrivingConfig } from '@/features/customers/accounts/state/alertConfig';
import { submitAlertConfig } from '@/features/customers/accounts/submitAlertConfig';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useSave } from '@/ui/controls/useSave';
import { COLORS } from '@/ui/theme/colors';
import { isComplete, NIGHT_FIELDS, type NightValues } from '../list/nightRule';

/** Sends a night-driving rule, and tells the person how that ended. */
export function useSaveNightRule(onSaved: () => void) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { isSending, mustWait, send } = useSave(submitAlertConfig);

  const save = (values: NightValues) => {
    if (!isComplete(values)) {
      showSnackbar(t('Cannot set alert: Missing configuration values'), { color: 'critical' });
      return;
    }
    for (const { key } of NIGHT_FIELDS) dispatch(setNightDrivingConfig({ key, value: values[key] }));
    send(setAlertConfig()).then(
      () => {
        showSnackbar(t('Alert config set successfully.'), { color: COLORS.DARK_GREEN });
        onSaved();
      },
      () => showSnackbar(t('Failed to set alert config'), { color: 'critical' }),
    );
  };

  return { isSaving: isSending, mustWait, save };
}
