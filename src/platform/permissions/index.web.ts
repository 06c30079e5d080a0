import { platformDouble } from '@/platform/browser/platformDouble';
import type { PermissionName, PermissionStatus, Permissions } from './types';

const STATUSES: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

/** These are stand-ins, for which the browser needn't be asked. */
const isStandIn = (name: PermissionName) => name === 'camera' || name === 'bluetooth';

const BROWSER_PERMISSIONS = {
  notifications: { name: 'notifications', ask: () => Notification.requestPermission() },
  location: {
    name: 'geolocation',
    ask: () => new Promise((resolve) => navigator.geolocation.getCurrentPosition(resolve, resolve)),
  },
} satisfies Record<
  Exclude<PermissionName, 'camera' | 'bluetooth'>,
  { name: globalThis.PermissionName; ask: () => Promise<unknown> }
>;

export const getPermissionStatus: Permissions['getPermissionStatus'] = async (name) => {
  const answer = platformDouble.answers.permissions[name];
  if (answer) return answer;
  if (isStandIn(name)) return 'granted';
  const { state } = await navigator.permissions.query({ name: BROWSER_PERMISSIONS[name].name });
  return STATUSES[state];
};

export const openAppSettings: Permissions['openAppSettings'] = async () => {
  throw new Error("A page can't open the browser's settings.");
};

/** Like a phone, asks only someone who has not decided yet. */
export const requestPermission: Permissions['requestPermission'] = async (name) => {
  const isOpen = !platformDouble.answers.permissions[name] && (await getPermissionStatus(name)) === 'denied';
  if (isOpen && !isStandIn(name)) await BROWSER_PERMISSIONS[name].ask();
  return getPermissionStatus(name);
};
