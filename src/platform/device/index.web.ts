import type { Device } from './types';

export const getTimeZone: Device['getTimeZone'] = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
export const getLocale: Device['getLocale'] = () => navigator.language;

/** Browsers tell a page how much it may store, and next to nothing about the machine. */
export const getDeviceFacts: Device['getDeviceFacts'] = async () => {
  const { quota = 0, usage = 0 } = await navigator.storage.estimate();
  return {
    totalMemory: 0,
    totalStorage: quota,
    freeStorage: quota - usage,
    model: '',
    deviceName: '',
    hardware: '',
  };
};
