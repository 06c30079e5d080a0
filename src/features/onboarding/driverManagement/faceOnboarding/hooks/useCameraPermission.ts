import { useState } from 'react';
import { getPermissionStatus, requestPermission } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';

export function useCameraPermission() {
  /** The last answer; null until this screen has asked. */
  const [cameraPermission, setCameraPermission] = useState<PermissionStatus | null>(null);

  /** A question that fails changes nothing. */
  const ask = (question: typeof requestPermission, onGranted: () => void) =>
    question('camera').then(
      (answer) => {
        if (answer === 'granted') onGranted();
        setCameraPermission(answer);
        return answer;
      },
      () => undefined,
    );

  return {
    cameraPermission,
    async requestCameraPermission(onGranted: () => void) {
      await ask(requestPermission, onGranted);
    },
    /** Whether a blocked camera has been allowed in the settings meanwhile. */
    async recheckCameraPermission(onGranted: () => void) {
      return (await ask(getPermissionStatus, onGranted)) === 'granted';
    },
  };
}
