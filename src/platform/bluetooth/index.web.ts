/*
 * Plays a Bluetooth central in a browser by passing its operations to the sandbox camera over
 * HTTP. A scan asks for devices again and again by GET, while connecting, discovering, writing and
 * disconnecting are single POSTs whose answers are dropped.
 */
import { askSandboxCamera } from '@/platform/browser/sandboxCamera';
import type { BluetoothCentral, BluetoothDevice } from './types';

const SCAN_INTERVAL = 500;

export const createBluetoothCentral = (): BluetoothCentral => ({
  scan(service, { onDevice, onError }) {
    let isOver = false;
    async function poll() {
      while (!isOver) {
        const answer = await askSandboxCamera(`bluetooth/scan?${new URLSearchParams({ service })}`);
        const devices: BluetoothDevice[] = await answer.json();
        // Checked for each device, because a listener may end the scan from within onDevice.
        for (const device of devices) if (!isOver) onDevice(device);
        await new Promise((resolve) => setTimeout(resolve, SCAN_INTERVAL));
      }
    }
    // The first failure leaves the loop, so onError is called at most once; one that arrives after
    // the stop is swallowed.
    poll().catch((error: unknown) => isOver || onError(error));
    return () => {
      isOver = true;
    };
  },
  connect: async (id) => void (await askSandboxCamera('bluetooth/connect', { id })),
  discover: async (id) => void (await askSandboxCamera('bluetooth/discover', { id })),
  write: async (id, service, characteristic, bytes) =>
    void (await askSandboxCamera('bluetooth/write', { id, service, characteristic, bytes })),
  disconnect: async (id) => void (await askSandboxCamera('bluetooth/disconnect', { id })),
});
