import { hotspot } from '@/platform/browser/hotspot';
import { askSandboxCamera, SANDBOX_CAMERA_URL } from '@/platform/browser/sandboxCamera';
import type { Wifi } from './types';

export const isWifiEnabled: Wifi['isWifiEnabled'] = async () => true;

export const enableWifi: Wifi['enableWifi'] = async () => {};

export const joinNetwork: Wifi['joinNetwork'] = async (ssid, password) => {
  const answer = await askSandboxCamera('wifi/join', { ssid, password });
  const { address }: { address?: string } = await answer.json();
  if (!address) throw new Error('The network gave no address.');
  hotspot.setAddress(address);
};

export const getIpAddress: Wifi['getIpAddress'] = async () => {
  const address = hotspot.getAddress();
  if (!address) throw new Error('No network is joined.');
  return address;
};

export const releaseNetwork: Wifi['releaseNetwork'] = async () => hotspot.setAddress(undefined);

/** The sandbox has one port, on which each port of the camera is a path. */
export const toReachableUrl: Wifi['toReachableUrl'] = (url) => {
  if (!SANDBOX_CAMERA_URL) return url;
  const { protocol, port } = new URL(url);
  const reachable = `${SANDBOX_CAMERA_URL}${port}`;
  return protocol === 'ws:' ? reachable.replace(/^http/, 'ws') : reachable;
};
