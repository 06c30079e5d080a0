/*
 * Fetches camera statuses and ends in one of three actions: success, reset or failure.
 */
import { latest } from '@/core/store/workers';
import {
  getCameraDevicesStatus,
  getCameraDevicesStatusFailed,
  getCameraDevicesStatusSuccess,
  resetCameraDevicesStatus,
} from './camerasActions';
import { getMultiCameraStatus } from './getMultiCameraStatus';

export const cameraStatusWorker = latest(getCameraDevicesStatus, async ({ data }, { dispatch, signal }) => {
  try {
    // A missing result counts as empty, so a success without one keeps the statuses already held.
    const { status, result = {} } = await getMultiCameraStatus({ ...data, signal });
    // The same code as text says that no status is known.
    dispatch(status?.code === 200 ? getCameraDevicesStatusSuccess(result) : resetCameraDevicesStatus());
  } catch {
    dispatch(getCameraDevicesStatusFailed());
  }
});
