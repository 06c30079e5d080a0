import { Platform } from 'react-native';
import {
  check,
  checkNotifications,
  type PermissionStatus as NativeStatus,
  PERMISSIONS,
  request,
  requestNotifications,
} from 'react-native-permissions';
import type { PermissionStatus, Permissions } from './types';

const LOCATION =
  Platform.OS === 'ios' ? PERMISSIONS.IOS.LOCATION_WHEN_IN_USE : PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION;

const toStatus = (status: NativeStatus): PermissionStatus => (status === 'limited' ? 'granted' : status);

export const getPermissionStatus: Permissions['getPermissionStatus'] = async (name) =>
  toStatus(name === 'location' ? await check(LOCATION) : (await checkNotifications()).status);

export const requestPermission: Permissions['requestPermission'] = async (name) =>
  toStatus(name === 'location' ? await request(LOCATION) : (await requestNotifications()).status);
