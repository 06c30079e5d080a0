import { Platform } from 'react-native';
import {
  check,
  checkMultiple,
  checkNotifications,
  type PermissionStatus as NativeStatus,
  openSettings,
  PERMISSIONS,
  request,
  requestMultiple,
  requestNotifications,
} from 'react-native-permissions';
import type { PermissionName, PermissionStatus, Permissions } from './types';

const LOCATION =
  Platform.OS === 'ios' ? PERMISSIONS.IOS.LOCATION_WHEN_IN_USE : PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION;

/** Some versions of Android ignore a request for the exact place that doesn't name the rough one too. */
const ASKED_FOR_LOCATION =
  Platform.OS === 'ios' ? [LOCATION] : [LOCATION, PERMISSIONS.ANDROID.ACCESS_COARSE_LOCATION];

const toStatus = (status: NativeStatus): PermissionStatus => (status === 'limited' ? 'granted' : status);

const CAMERA = Platform.OS === 'ios' ? PERMISSIONS.IOS.CAMERA : PERMISSIONS.ANDROID.CAMERA;

const BLUETOOTH = [PERMISSIONS.ANDROID.BLUETOOTH_SCAN, PERMISSIONS.ANDROID.BLUETOOTH_CONNECT];
const FIRST_ANDROID_WITH_BLUETOOTH_PERMISSIONS = 31;

/** Scanning and connecting, both or neither. Older Androids don't ask, and an iPhone asks by itself at the first scan. */
async function forBluetooth(ask: typeof checkMultiple): Promise<NativeStatus> {
  if (Platform.OS !== 'android' || Platform.Version < FIRST_ANDROID_WITH_BLUETOOTH_PERMISSIONS)
    return 'granted';
  return Object.values(await ask(BLUETOOTH)).find((status) => status !== 'granted') ?? 'granted';
}

const NATIVE: Record<PermissionName, Record<'check' | 'request', () => Promise<NativeStatus>>> = {
  bluetooth: { check: () => forBluetooth(checkMultiple), request: () => forBluetooth(requestMultiple) },
  camera: { check: () => check(CAMERA), request: () => request(CAMERA) },
  location: {
    check: () => check(LOCATION),
    request: async () => (await requestMultiple(ASKED_FOR_LOCATION))[LOCATION],
  },
  notifications: {
    check: async () => (await checkNotifications()).status,
    request: async () => (await requestNotifications()).status,
  },
};

export const getPermissionStatus: Permissions['getPermissionStatus'] = async (name) =>
  toStatus(await NATIVE[name].check());

export const openAppSettings: Permissions['openAppSettings'] = () => openSettings('application');

export const requestPermission: Permissions['requestPermission'] = async (name) =>
  toStatus(await NATIVE[name].request());
