import { Platform } from 'react-native';
import {
  check,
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

const NATIVE: Record<PermissionName, Record<'check' | 'request', () => Promise<NativeStatus>>> = {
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
