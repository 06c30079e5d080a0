/*
 * Reads the camera's serial number from the store; an empty string means none yet.
 */
import { useStateAtPath } from '@/core/store/useStateAtPath';

export const useCameraSerialNo = () => ({
  cameraSerialNo: useStateAtPath('visionInstaller.serialNo') ?? '',
});
