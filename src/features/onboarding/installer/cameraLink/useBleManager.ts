/*
 * Gives a screen the function that wakes the camera over Bluetooth and the flags that tell how far
 * this has come. The work itself is done by wakeCamera, which reports news through a callback and
 * stops at the signal of the calling screen. handleBluetooth doesn't wait for it, so callers
 * follow the flags and not the promise.
 */
import { useState } from 'react';
import { isBrismarInstaller } from '@/core/env/variants';
import { createBluetoothCentral } from '@/platform/bluetooth';
import { getPermissionStatus, requestPermission } from '@/platform/permissions';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useCameraSerialNo } from '../hooks/useCameraSerialNo';
import { useLeaveSignal } from '../hooks/useLeaveSignal';
import { type WakeProgress, wakeCamera } from './wakeCamera';

/** The one Bluetooth central of the process. Only the installer's build has one. */
export const manager = isBrismarInstaller ? createBluetoothCentral() : undefined;

const mayUseBluetooth = async () =>
  (await getPermissionStatus('bluetooth')) === 'granted' ||
  (await requestPermission('bluetooth')) === 'granted';

/** The Bluetooth link lasts while the calling screen is in its stack. */
export function useBleManager() {
  const { cameraSerialNo } = useCameraSerialNo();
  const getLeaveSignal = useLeaveSignal();
  const [progress, setProgress] = useState<WakeProgress>({
    isConnectedToBluetooth: false,
    isDeploymentModeStarted: false,
    isRetrying: false,
  });

  async function handleBluetooth() {
    // In builds other than the installer's there is no central, and nothing is asked of the user.
    if (!manager) return;
    const signal = getLeaveSignal();
    const isAllowed = await mayUseBluetooth().catch(() => false);
    if (!isAllowed) showSnackbar('Please enable bluetooth permissions to continue');
    // Each report names only the flags that changed. Merging into the latest state keeps those
    // reported earlier.
    wakeCamera(manager, cameraSerialNo, signal, (news) => setProgress((before) => ({ ...before, ...news })));
  }

  return { ...progress, handleBluetooth };
}
