import type { BluetoothCentral } from '@/platform/bluetooth/types';
import { BLUETOOTH_ATTEMPTS, PAUSE, SERVICE_ID, START_COMMAND, WRITE_CHARACTERISTIC_ID } from './constants';

export interface WakeProgress {
  /** The scan has seen the camera. */
  isConnectedToBluetooth: boolean;
  /** The start command has been handed over. */
  isDeploymentModeStarted: boolean;
  /** An attempt has failed, and they aren't used up. */
  isRetrying: boolean;
}

const START_BYTES = Array.from(START_COMMAND, (letter) => letter.charCodeAt(0));
const ignore = () => {};

/** Finds the camera by its name and starts its deployment mode. The signal ends scan, timers and connection. */
export function wakeCamera(
  central: BluetoothCentral,
  serialNo: string,
  signal: AbortSignal,
  report: (progress: Partial<WakeProgress>) => void,
): void {
  let stopScan = ignore;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastSeen: string | undefined;

  async function start(id: string) {
    if (signal.aborted) return;
    await central.discover(id);
    if (signal.aborted) return;
    // The camera may drop Bluetooth as it starts, and never answer.
    central.write(id, SERVICE_ID, WRITE_CHARACTERISTIC_ID, START_BYTES).catch(ignore);
    report({ isDeploymentModeStarted: true });
  }

  function attempt(attemptsLeft: number) {
    if (attemptsLeft < 1) return report({ isRetrying: false });
    const retry = () => {
      if (signal.aborted) return;
      report({ isRetrying: true });
      timer = setTimeout(() => attempt(attemptsLeft - 1), PAUSE);
    };
    stopScan = central.scan(SERVICE_ID, {
      onError: retry,
      onDevice({ id, localName }) {
        lastSeen = id;
        if (localName !== serialNo) return;
        report({ isConnectedToBluetooth: true });
        stopScan();
        central.connect(id).then(() => start(id).catch(ignore), retry);
      },
    });
  }

  if (signal.aborted) return;
  signal.addEventListener('abort', () => {
    stopScan();
    clearTimeout(timer);
    if (lastSeen) central.disconnect(lastSeen).catch(ignore);
  });
  attempt(BLUETOOTH_ATTEMPTS);
}
