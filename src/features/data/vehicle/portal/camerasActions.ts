/*
 * Actions for the status of camera devices: a request that may name ids, its two outcomes, and a
 * reset that empties what is held.
 */
import { flatAction } from '@/core/store/flatAction';

export const getCameraDevicesStatus = flatAction(
  'vehicle/GET_CAMERA_DEVICES_STATUS',
  (data?: { ids?: string[] }) => ({ data }),
);
export const getCameraDevicesStatusSuccess = flatAction(
  'vehicle/GET_CAMERA_DEVICES_STATUS_SUCCESS',
  (data: Record<string, unknown>) => ({ data }),
);
export const getCameraDevicesStatusFailed = flatAction('vehicle/GET_CAMERA_DEVICES_STATUS_FAILED');
export const resetCameraDevicesStatus = flatAction('vehicle/RESET_CAMERA_DEVICES_STATUS');
