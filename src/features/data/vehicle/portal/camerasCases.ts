/*
 * Keeps the camera statuses together with their loading and error flags. New statuses are merged
 * over the held ones: holding a and b, an answer with b replaces b and keeps a.
 */
import { within } from '../state/cases/on';
import * as actions from './camerasActions';

const on = within('cameraDevicesStatus');

export const cameraCases = [
  on(actions.getCameraDevicesStatus, () => ({ isLoading: true, hasError: false })),
  on(actions.getCameraDevicesStatusSuccess, (held, { data }) => ({
    isLoading: false,
    hasError: false,
    data: { ...held.data, ...data },
  })),
  on(actions.getCameraDevicesStatusFailed, () => ({ isLoading: false, hasError: true })),
  on(actions.resetCameraDevicesStatus, () => ({ isLoading: false, hasError: false, data: {} })),
];
