import { buildConfig } from '@/core/env/buildConfig';
import { pause } from '@/core/shared/pause';
import { enableWifi, getIpAddress, isWifiEnabled, joinNetwork, releaseNetwork } from '@/platform/wifi';
import { PAUSE } from './constants';

/**
 * Whether one of the joins succeeded. Rejects when the phone can't tell: its Wi-Fi can't be switched, or it has no
 * address. Once the signal is aborted no further join begins.
 */
export async function joinHotspot(ssid: string, joinsLeft: number, signal: AbortSignal): Promise<boolean> {
  if (!(await isWifiEnabled())) await enableWifi();
  if (joinsLeft < 1) return false;
  await pause(PAUSE);
  if (signal.aborted) return false;

  const hasJoined = await joinNetwork(ssid, buildConfig.CAMERA_HOTSPOT_PASSWORD).then(
    () => true,
    () => false,
  );
  if (signal.aborted) {
    // The fitter has left for screens that need the internet.
    if (hasJoined) await releaseNetwork();
    return false;
  }
  if (!hasJoined) return joinHotspot(ssid, joinsLeft - 1, signal);
  await getIpAddress();
  return true;
}
