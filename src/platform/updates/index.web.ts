import { platformDouble, recordCall } from '@/platform/browser/platformDouble';
import type { Updates } from './types';

export const isStoreUpdateAvailable: Updates['isStoreUpdateAvailable'] = async () =>
  platformDouble.answers.isStoreUpdateAvailable;

export const startStoreUpdate: Updates['startStoreUpdate'] = async () =>
  recordCall('updates', 'startStoreUpdate');

/** A page is always the server's latest. */
export const getRunningUpdate: Updates['getRunningUpdate'] = () => ({});
