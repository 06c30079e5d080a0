import { Platform } from 'react-native';
import {
  check,
  checkNotifications,
  type PermissionStatus as NativeStatus,
  openSettings,
  PERMISSIONS,
  requestMultiple,
  requestNotifications,
} from 'react-native-permissions';
import type { PermissionStatus, Permissions } from './types';

const LOCATION =
  Platform.OS === 'ios' ? PERMISSIONS.IOS.LOCATION_WHEN_IN_USE : PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION;

/** Some versions of Android ignore a request for the exact place that doesn't name the rough one too. */
const ASKED_FOR_LOCATION =
  Platform.OS === 'ios' ? [LOCATION] : [LOCATION, PERMISSIONS.ANDROID.ACCESS_COARSE_LOCATION];

const toStatus = (status: NativeStatus): PermissionStatus => (status === 'limited' ? 'granted' : status);

export const getPermissionStatus: Permissions['getPermissionStatus'] = async (name) =>
  toStatus(name === 'location' ? await check(LOCATION) : (await checkNotifications()).status);

export const openAppSettings: Permissions['openAppSettings'] = () => openSettings('application');

export const requestPermission: Permissions['requestPermission'] = async (name) =>
  toStatus(
    name === 'location'
      ? (await requestMultiple(ASKED_FOR_LOCATION))[LOCATION]
      : (await requestNotifications()).status,
  );
