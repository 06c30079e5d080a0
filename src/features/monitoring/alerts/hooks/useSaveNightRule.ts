import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setAlertConfig, setNightDrivingConfig } from '@/features/customers/accounts/state/alertConfig';
import { showSnackbar } from '@/ui/controls/snackbar';
import { isComplete, NIGHT_FIELDS, type NightValues } from '../list/nightRule';

/** Sends a night-driving rule, and tells when it was saved. Its worker reports the outcome to the person. */
export function useSaveNightRule(onSaved: () => void) {
  const dispatch = useDispatch();
  const [isSaving, setSaving] = useState(false);
  const isLoading = useStateAtPath('alertConfig.loading');
  // The error of an earlier attempt stays, so only the result tells how this one ended.
  const isSaved = Boolean(useStateAtPath('alertConfig.result'));

  const report = useEffectEvent(() => {
    setSaving(false);
    if (isSaved) onSaved();
  });
  useEffect(() => {
    if (isSaving && !isLoading) report();
  }, [isSaving, isLoading]);

  const save = (values: NightValues) => {
    if (!isComplete(values)) {
      showSnackbar('Cannot set alert: Missing configuration values', { color: 'critical' });
      return;
    }
    for (const { key } of NIGHT_FIELDS) dispatch(setNightDrivingConfig({ key, value: values[key] }));
    dispatch(setAlertConfig());
    setSaving(true);
  };

  return { isSaving, save };
}
