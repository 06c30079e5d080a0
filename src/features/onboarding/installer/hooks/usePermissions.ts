import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { requestPermission } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';

/** It is asked for where a code is scanned or a photo taken. */
const cameraPermission: PermissionStatus = 'granted';

const listeners = new Set<(status: PermissionStatus) => void>();
let pending: Promise<void> | undefined;

/**
 * All hooks share the open question and hear its answer: several ask at once, and the system's dialog itself makes the
 * app "active". A request that fails leaves the last answer.
 */
function requestAllPermissions(): Promise<void> {
  pending ??= requestPermission('location')
    .then((status) => {
      for (const listener of listeners) listener(status);
    })
    .catch(() => {})
    .finally(() => {
      pending = undefined;
    });
  return pending;
}

interface InstallerPermissions {
  cameraPermission: PermissionStatus;
  /** Nothing until the first answer. */
  locationPermission?: PermissionStatus;
  requestAllPermissions: () => Promise<void>;
}

/** Asks on mount and on each return to the app, so that what was granted in the system's settings is seen. */
export function usePermissions(): InstallerPermissions {
  const [locationPermission, setLocationPermission] = useState<PermissionStatus>();

  useEffect(() => {
    listeners.add(setLocationPermission);
    void requestAllPermissions();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void requestAllPermissions();
    });
    return () => {
      listeners.delete(setLocationPermission);
      subscription.remove();
    };
  }, []);

  return { cameraPermission, locationPermission, requestAllPermissions };
}
