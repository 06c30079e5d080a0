import i18n from '@/i18n';
import { showNativeAlert } from '@/platform/alert';
import { openAppSettings, requestPermission } from '@/platform/permissions';

const openSettings = () =>
  void openAppSettings().catch(() =>
    showNativeAlert(i18n.t('Unable to open settings'), '', [{ text: 'OK' }]),
  );

/** Asks for the permission where it may be asked for. Who has refused it for good is shown the way to the settings. */
export async function hasLocationPermission(): Promise<boolean> {
  const status = await requestPermission('location').catch(() => 'unavailable');
  if (status === 'blocked') {
    showNativeAlert(i18n.t('Location permission denied'), i18n.t('Please enable location services'), [
      { text: i18n.t('Open App Settings'), onPress: openSettings },
      { text: 'OK', style: 'destructive' },
    ]);
  }
  return status === 'granted';
}
