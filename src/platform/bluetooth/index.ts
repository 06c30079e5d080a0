/*
 * Wraps react-native-ble-manager so that callers can scan for a service and then connect to,
 * discover, write to and leave a device by its id. Each operation goes through startLibrary first,
 * so nobody has to start the library. A scan returns its stop function at once and gets the radio
 * ready in the background; stop and fail share isOver, so onError comes at most once and not after
 * a stop.
 */
import type { EventSubscription } from 'react-native';
import type { BluetoothCentral } from './types';

/** The radio has yet to tell, or is about to be on. */
const PASSING_STATES = new Set(['unknown', 'resetting', 'turning_on']);

/**
 * The library is imported at the first use of Bluetooth and started only if it isn't running yet.
 */
async function startLibrary() {
  const { default: library } = await import('react-native-ble-manager');
  if (!(await library.isStarted())) await library.start({ showAlert: false });
  return library;
}

export const createBluetoothCentral = (): BluetoothCentral => ({
  scan(service, { onDevice, onError }) {
    let isOver = false;
    let stopRadio: (() => Promise<void>) | undefined;
    const subscriptions: EventSubscription[] = [];

    const stop = () => {
      if (isOver) return;
      isOver = true;
      for (const subscription of subscriptions) subscription.remove();
      // Before the radio has begun to scan there is nothing to stop. An error here is dropped, as
      // the scan is already over for the caller.
      stopRadio?.().catch(() => {});
    };
    const fail = (error: unknown) => {
      if (isOver) return;
      stop();
      onError(error);
    };

    async function begin() {
      const library = await startLibrary();
      // The caller may have stopped during the wait; subscribing now would leave listeners that
      // nothing removes.
      if (isOver) return;
      // With the radio off the library starts a scan that finds nothing, and reports no error.
      const followState = (state: string) => {
        // A passing state is waited out: the next state event calls this again.
        if (isOver || PASSING_STATES.has(state)) return;
        if (state !== 'on') return fail(new Error(`Bluetooth is ${state}.`));
        // The event and checkState may both say "on". As stopRadio is set before the scan starts,
        // the second one starts no other scan.
        if (stopRadio) return;
        stopRadio = () => library.stopScan();
        library.scan({ serviceUUIDs: [service] }).catch(fail);
      };
      subscriptions.push(
        library.onDidUpdateState(({ state }) => followState(state)),
        library.onStopScan(({ status }) => {
          // A status of 0 is no failure, and the caller isn't told of it.
          if (status) fail(new Error(`The scan ended with status ${status}.`));
        }),
        library.onDiscoverPeripheral(({ id, name, advertising }) => {
          if (!isOver) onDevice({ id, localName: advertising.localName ?? name });
        }),
      );
      // Asked only after subscribing, so that a change of state in between isn't missed.
      followState(await library.checkState());
    }

    begin().catch(fail);
    return stop;
  },
  connect: async (id) => (await startLibrary()).connect(id),
  discover: async (id) => void (await (await startLibrary()).retrieveServices(id)),
  write: async (id, service, characteristic, bytes) =>
    (await startLibrary()).write(id, service, characteristic, bytes),
  disconnect: async (id) => (await startLibrary()).disconnect(id),
});
