import { useState } from 'react';
import { useDeviceFacing } from '@/platform/camera';
import type { CameraFormat, Facing } from '@/platform/camera/types';

const cameraFormat: CameraFormat = { videoWidth: 1000, videoHeight: 1000, fps: 30 };

/** Each visit begins with the back camera: mostly somebody else films the driver. */
export function useCameraDevice() {
  const [facing, setFacing] = useState<Facing>('back');
  return {
    device: useDeviceFacing(facing),
    cameraFormat,
    facing,
    switchFacing: () => setFacing((current) => (current === 'front' ? 'back' : 'front')),
  };
}
