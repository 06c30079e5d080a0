import type { DriverHead } from '@/platform/camera/types';
import type { PermissionName, PermissionStatus } from '@/platform/permissions/types';

interface PlatformCall {
  facility: string;
  name: string;
  args: unknown[];
}

/** What a phone's system or a service hands to the running app. */
export interface Deliveries {
  /** The text of a message that carries a code for the app. */
  sms: string;
  /** A link that was opened while the app runs. */
  url: string;
  /** The support chat made a restore id for its user. */
  chatRestoreId: string;
  /** The driver before the open camera moves. */
  driverHead: Partial<DriverHead>;
  /** That driver blinks so many times. */
  driverBlinks: number;
  /** A press of the phone's back key. */
  backKey: null;
  /** A push with this additional data is tapped. */
  push: unknown;
}

interface PlatformAnswers {
  /** Wins over what the browser says. */
  permissions: Partial<Record<PermissionName, PermissionStatus>>;
  isStoreUpdateAvailable: boolean;
  unreadChatMessages: number;
  /** The additional data of the push whose tap starts the app. */
  startingPush?: unknown;
}

/**
 * Stands in the page as `marsolvPlatform`: through it a test plays the phone that a browser isn't.
 * Answers may be put there before the page loads: `globalThis.marsolvPlatform = { answers: { … } }`.
 */
export interface MarsolvPlatform {
  /** What the app asked of services that a browser lacks, the latest last. */
  calls: PlatformCall[];
  answers: PlatformAnswers;
  deliver<Kind extends keyof Deliveries>(kind: Kind, value: Deliveries[Kind]): void;
}

declare global {
  var marsolvPlatform: { answers?: Partial<PlatformAnswers> } | undefined;
}

const KEPT_CALLS = 1000;

const listeners: { [Kind in keyof Deliveries]: Set<(value: Deliveries[Kind]) => void> } = {
  sms: new Set(),
  url: new Set(),
  chatRestoreId: new Set(),
  driverHead: new Set(),
  driverBlinks: new Set(),
  backKey: new Set(),
  push: new Set(),
};

export const platformDouble: MarsolvPlatform = {
  calls: [],
  answers: {
    permissions: {},
    isStoreUpdateAvailable: false,
    unreadChatMessages: 0,
    ...globalThis.marsolvPlatform?.answers,
  },
  deliver(kind, value) {
    for (const listener of [...listeners[kind]]) listener(value);
  },
};
globalThis.marsolvPlatform = platformDouble;

export function recordCall(facility: string, name: string, ...args: unknown[]): void {
  platformDouble.calls.push({ facility, name, args });
  if (platformDouble.calls.length > KEPT_CALLS) platformDouble.calls.shift();
}

export function onDelivery<Kind extends keyof Deliveries>(
  kind: Kind,
  listener: (value: Deliveries[Kind]) => void,
): () => void {
  listeners[kind].add(listener);
  return () => void listeners[kind].delete(listener);
}
