import type { Device } from './types';

/** Only recent browsers have it. */
declare const Temporal: { Now: { timeZoneId(): string } } | undefined;

/** `Temporal` knows the zone at once. Making a format to learn it takes longer than anything else of the first request. */
const findTimeZone = () =>
  typeof Temporal === 'undefined'
    ? Intl.DateTimeFormat().resolvedOptions().timeZone
    : Temporal.Now.timeZoneId();

let known = { offset: Number.NaN, timeZone: '' };

/** Every request names the zone: it is looked up again when the offset changes. */
export function getTimeZone(): string {
  const offset = new Date().getTimezoneOffset();
  if (offset !== known.offset) known = { offset, timeZone: findTimeZone() };
  return known.timeZone;
}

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
