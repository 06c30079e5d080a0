import { showNativeAlert } from '@/platform/alert';
import { openAppSettings, requestPermission } from '@/platform/permissions';

const openSettings = () =>
  void openAppSettings().catch(() => showNativeAlert('Unable to open settings', '', [{ text: 'OK' }]));

/** Asks for the permission where it may be asked for. Who has refused it for good is shown the way to the settings. */
export async function hasLocationPermission(): Promise<boolean> {
  const status = await requestPermission('location').catch(() => 'unavailable');
  if (status === 'blocked') {
    showNativeAlert('Location permission denied', 'Please enable location services', [
      { text: 'Open App Settings', onPress: openSettings },
      { text: 'OK', style: 'destructive' },
    ]);
  }
  return status === 'granted';
}
