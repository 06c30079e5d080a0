import type { ScanListener } from '@/platform/bluetooth/types';
import { enableWifi, isWifiEnabled, joinNetwork, releaseNetwork } from '@/platform/wifi';
import { joinHotspot } from './joinHotspot';
import { wakeCamera } from './wakeCamera';

jest.mock('@/platform/wifi', () => ({
  isWifiEnabled: jest.fn(async () => true),
  enableWifi: jest.fn(),
  joinNetwork: jest.fn(),
  getIpAddress: jest.fn(),
  releaseNetwork: jest.fn(),
}));

const SERIAL = 'CAM0000001';
/**
 * The async variant also lets pending promises settle between timers, which the awaits inside the
 * tested code need. `pass(0)` does this without moving the clock.
 */
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the implementations, so isWifiEnabled still answers true
  // in every test that doesn't override it.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

describe('waking the camera', () => {
  function wake() {
    // Each scan leaves its listener here, so the length counts the attempts and the last entry
    // belongs to the running one.
    const scans: ScanListener[] = [];
    const central = {
      scan: (_: string, listener: ScanListener) => {
        scans.push(listener);
        return () => {};
      },
      connect: jest.fn(async () => {}),
      discover: jest.fn(async () => {}),
      write: jest.fn(() => new Promise<void>(() => {})),
      disconnect: jest.fn(async () => {}),
    };
    const leaving = new AbortController();
    const progress = {};
    // Reports are partial and are merged. `progress` therefore holds just the flags that were
    // reported, and toEqual also fails on one that nobody expected.
    wakeCamera(central, SERIAL, leaving.signal, (news) => Object.assign(progress, news));
    return { scans, central, leaving, progress };
  }

  test('makes five attempts, three seconds apart, and then gives up', async () => {
    const { scans, progress } = wake();
    for (let attempt = 1; attempt <= 5; attempt += 1) {
      scans.at(-1)?.onError(new Error('off'));
      // One millisecond short of the pause of 3000: no new scan yet, and still retrying. The
      // single millisecond below completes it.
      await pass(2999);
      expect([scans.length, progress]).toEqual([attempt, { isRetrying: true }]);
      await pass(1);
    }
    // The fifth failure is followed by its pause too, and only then does isRetrying turn false,
    // without a sixth scan.
    expect([scans.length, progress]).toEqual([5, { isRetrying: false }]);
  });

  test('counts as started although the camera never answers the write', async () => {
    const { scans, central, leaving, progress } = wake();
    // A name that differs only in case belongs to another device, so the connect calls below must
    // hold 'camera' alone.
    scans[0]?.onDevice({ id: 'other', localName: SERIAL.toLowerCase() });
    scans[0]?.onDevice({ id: 'camera', localName: SERIAL });
    await pass(0);
    expect(progress).toEqual({ isConnectedToBluetooth: true, isDeploymentModeStarted: true });
    // The disconnect is expected at once, with no await in between, so it has to happen within the
    // abort itself.
    leaving.abort();
    expect([central.connect.mock.calls, central.disconnect.mock.calls]).toEqual([[['camera']], [['camera']]]);
  });

  test('neither retries nor starts a camera once the screen is left', async () => {
    const waiting = wake();
    waiting.scans[0]?.onError(new Error('off'));
    waiting.leaving.abort();
    const connecting = wake();
    connecting.scans[0]?.onDevice({ id: 'camera', localName: SERIAL });
    // Aborts while the connect promise is still unsettled, so the code has to look at the signal
    // again before it writes.
    connecting.leaving.abort();
    await pass(10_000);
    expect(waiting.scans).toHaveLength(1);
    expect(connecting.central.write).not.toHaveBeenCalled();
  });
});

describe('joining the hotspot', () => {
  test('switches Wi-Fi on and waits before each of its joins', async () => {
    const start = Date.now();
    const times: number[] = [];
    // Off for the first look only. The later rounds find Wi-Fi on, hence the single enableWifi
    // call.
    jest.mocked(isWifiEnabled).mockResolvedValueOnce(false);
    jest.mocked(joinNetwork).mockImplementation(async () => {
      times.push(Date.now() - start);
      throw new Error('not found');
    });
    const joining = joinHotspot(SERIAL, 3, new AbortController().signal);
    // Well past the third join at 9000, so a fourth at 12000 would show up in `times`.
    await pass(20_000);
    expect([await joining, times]).toEqual([false, [3000, 6000, 9000]]);
    expect(enableWifi).toHaveBeenCalledTimes(1);
  });

  test('gives the internet back when a join succeeds after the screen was left', async () => {
    const leaving = new AbortController();
    // Leaves the screen while the join is under way and then lets it succeed, the one case in
    // which a joined network has to be released.
    jest.mocked(joinNetwork).mockImplementation(async () => leaving.abort());
    const joining = joinHotspot(SERIAL, 3, leaving.signal);
    await pass(3000);
    expect(await joining).toBe(false);
    expect(releaseNetwork).toHaveBeenCalled();
  });
});
