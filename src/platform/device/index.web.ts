import type { Device } from './types';

let known = { offset: Number.NaN, timeZone: '' };

/** Every request names the zone, and a browser takes milliseconds to find it: it looks again when the offset changes. */
export function getTimeZone(): string {
  const offset = new Date().getTimezoneOffset();
  if (offset !== known.offset) known = { offset, timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone };
  return known.timeZone;
}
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
