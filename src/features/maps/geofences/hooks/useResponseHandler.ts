import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { useBeforeRemove } from '@/core/navigation/useBeforeRemove';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import { capitalize } from '@/ui/text/textCase';
import { getFailureText } from '../getFailureText';
import { resetCreateGeofence } from '../state/createGeofence';
import { useEditorValue } from './useEditorValue';

/** Tells how the form's request went. A success closes the form; after a failure it stays as it was. */
export function useResponseHandler(): void {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isChange = useEditorValue('editingGeofenceId') !== '';
  const { loaded, error } = useStateAtPath('createGeofence') ?? {};
  useBeforeRemove(() => dispatch(resetCreateGeofence()));

  const succeed = useEffectEvent(() => {
    const text = isChange ? 'geofence updated successfully' : 'geofence created successfully';
    showSnackbar(capitalize(t(text)), { color: 'good' });
    if (navigation.canGoBack()) navigation.goBack();
    dispatch(resetCreateGeofence());
    dispatch(getGeofenceList());
  });
  const fail = useEffectEvent((failure: unknown) => {
    showSnackbar(getFailureText(failure), { color: 'error' });
    dispatch(resetCreateGeofence());
  });
  useEffect(() => {
    if (loaded) succeed();
    else if (error) fail(error);
  }, [loaded, error]);
}
