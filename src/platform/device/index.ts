import { getCalendars } from 'expo-localization';
import {
  getDeviceName,
  getFreeDiskStorage,
  getHardware,
  getModel,
  getTotalDiskCapacity,
  getTotalMemory,
} from 'react-native-device-info';
import type { Device } from './types';

export const getTimeZone: Device['getTimeZone'] = () => getCalendars()[0].timeZone ?? 'UTC';

export const getDeviceFacts: Device['getDeviceFacts'] = async () => ({
  totalMemory: await getTotalMemory(),
  totalStorage: await getTotalDiskCapacity(),
  freeStorage: await getFreeDiskStorage(),
  model: getModel(),
  deviceName: await getDeviceName(),
  hardware: await getHardware(),
});
