import { platformDouble } from '@/platform/browser/platformDouble';
import type { PermissionName, PermissionStatus, Permissions } from './types';

const STATUSES: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

/** The camera is a stand-in, for which the browser needn't be asked. */
const BROWSER_PERMISSIONS = {
  notifications: { name: 'notifications', ask: () => Notification.requestPermission() },
  location: {
    name: 'geolocation',
    ask: () => new Promise((resolve) => navigator.geolocation.getCurrentPosition(resolve, resolve)),
  },
} satisfies Record<
  Exclude<PermissionName, 'camera'>,
  { name: globalThis.PermissionName; ask: () => Promise<unknown> }
>;

export const getPermissionStatus: Permissions['getPermissionStatus'] = async (name) => {
  const answer = platformDouble.answers.permissions[name];
  if (answer) return answer;
  if (name === 'camera') return 'granted';
  const { state } = await navigator.permissions.query({ name: BROWSER_PERMISSIONS[name].name });
  return STATUSES[state];
};

export const openAppSettings: Permissions['openAppSettings'] = async () => {
  throw new Error("A page can't open the browser's settings.");
};

/** Like a phone, asks only someone who has not decided yet. */
export const requestPermission: Permissions['requestPermission'] = async (name) => {
  const isOpen = !platformDouble.answers.permissions[name] && (await getPermissionStatus(name)) === 'denied';
  if (isOpen && name !== 'camera') await BROWSER_PERMISSIONS[name].ask();
  return getPermissionStatus(name);
};
