/*
 * Offers the form's Back and submit buttons and carries out the submission. A press reads the
 * editor from the store and builds a geofence from it. If that fails, the form is told to show its
 * errors; otherwise the geofence is sent, and the outcome appears in a snackbar. The screen is
 * left only after a successful save.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import type { AppState } from '@/core/store/appState';
import { buildGeofenceObject } from '@/features/maps/geofences/geofenceObject';
import { getFailureText } from '@/features/maps/geofences/getFailureText';
import { createGeofence } from '@/features/maps/geofences/state/createGeofence';
import { setCheckValidity } from '@/features/maps/geofences/state/newGeofence';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { showSnackbar } from '@/ui/controls/snackbar';
import { withOneCapital } from '@/ui/text/textCase';

interface Props {
  /**
   * Blocks Back, while mustWait blocks submit and shows its spinner.
   */
  isSending: boolean;
  mustWait: boolean;
  /**
   * Must reject when saving fails, since the error text hangs on that.
   */
  send: (sent: ReturnType<typeof createGeofence>) => Promise<unknown>;
}

export function SubmitActions({ isSending, mustWait, send }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // The store is read at the press instead of subscribed to, so edits in the form don't redraw the
  // buttons.
  const store = useStore<AppState>();
  const navigation = useNavigation();
  const leave = useLeaveScreen();

  const submit = () => {
    const editor = store.getState().newGeofence;
    const geofence = editor && buildGeofenceObject(editor);
    // Nothing is sent without a complete geofence; the flag makes the form point out what is
    // missing.
    if (!geofence) return void dispatch(setCheckValidity(true));
    const onSaved = () => {
      const text = geofence.update ? 'geofence updated successfully' : 'geofence created successfully';
      showSnackbar(withOneCapital(t(text)), { color: 'good' });
      leave();
    };
    // Both handlers go into one then, so an error thrown in onSaved isn't reported as a failed
    // save.
    send(createGeofence(geofence)).then(onSaved, (failure) =>
      showSnackbar(getFailureText(failure), { color: 'error' }),
    );
  };
  const look = { style: styles.button, contentStyle: styles.content };
  return (
    <View style={styles.row}>
      <Button
        {...look}
        mode="outlined"
        disabled={isSending}
        onPress={() => navigation.canGoBack() && navigation.goBack()}
      >
        {t('Back')}
      </Button>
      <Button {...look} mode="contained" loading={mustWait} disabled={mustWait} onPress={submit}>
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
