import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';
import type { Wifi } from './types';

const isAndroid = Platform.OS === 'android';
const FIRST_ANDROID_THAT_BINDS = 29;
/** Seconds for the person to choose in the system's dialog, which the library withdraws after 15 by itself. */
const JOIN_LIMIT = 60;
const ADDRESS_READS = 10;
const ADDRESS_PAUSE = 500;

const loadLibrary = async () => (await import('react-native-wifi-reborn')).default;

export const isWifiEnabled: Wifi['isWifiEnabled'] = async () =>
  !isAndroid || (await loadLibrary()).isEnabled();

export const enableWifi: Wifi['enableWifi'] = async () => {
  if (isAndroid) (await loadLibrary()).setEnabled(true);
};

export const joinNetwork: Wifi['joinNetwork'] = async (ssid, password) => {
  const library = await loadLibrary();
  await library.connectToProtectedWifiSSID({
    ssid,
    password,
    isWEP: false,
    isHidden: false,
    timeout: JOIN_LIMIT,
  });
  // There the library only joins, and the system passes over a network without internet for mobile data.
  if (Platform.OS === 'android' && Platform.Version < FIRST_ANDROID_THAT_BINDS) {
    await library.forceWifiUsageWithOptions(true, { noInternet: true });
  }
};

export const getIpAddress: Wifi['getIpAddress'] = async () => {
  if (isAndroid) return (await loadLibrary()).getIP();
  // An iPhone reports the join before the network has handed it an address.
  for (let read = 1; read <= ADDRESS_READS; read += 1) {
    const { details } = await NetInfo.fetch('wifi');
    const address = details && 'ipAddress' in details ? details.ipAddress : undefined;
    if (typeof address === 'string' && address !== '0.0.0.0') return address;
    await new Promise((resolve) => setTimeout(resolve, ADDRESS_PAUSE));
  }
  throw new Error('The phone has no address on this network.');
};

export const releaseNetwork: Wifi['releaseNetwork'] = async () => {
  if (isAndroid) await (await loadLibrary()).forceWifiUsageWithOptions(false, { noInternet: true });
};

export const toReachableUrl: Wifi['toReachableUrl'] = (url) => url;
