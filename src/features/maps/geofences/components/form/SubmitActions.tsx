import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { buildGeofenceObject } from '@/features/maps/geofences/geofenceObject';
import { createGeofence } from '@/features/maps/geofences/state/createGeofence';
import { setCheckValidity } from '@/features/maps/geofences/state/newGeofence';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';

export function SubmitActions() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const store = useStore<AppState>();
  const navigation = useNavigation();
  const loading = useStateAtPath('createGeofence.loading');

  const submit = () => {
    const editor = store.getState().newGeofence;
    const geofence = editor && buildGeofenceObject(editor);
    dispatch(geofence ? createGeofence(geofence) : setCheckValidity(true));
  };
  const look = { disabled: loading, style: styles.button, contentStyle: styles.content };
  return (
    <View style={styles.row}>
      <Button {...look} mode="outlined" onPress={() => navigation.canGoBack() && navigation.goBack()}>
        {t('Back')}
      </Button>
      <Button {...look} mode="contained" loading={loading} onPress={submit}>
        {t('submit')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, borderRadius: 10 },
  content: { height: 48 },
});
