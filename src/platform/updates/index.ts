import { checkForUpdate, startUpdate } from 'expo-in-app-updates';
import { createdAt, updateId } from 'expo-updates';
import { Platform } from 'react-native';
import type { Updates } from './types';

/** Only Google's store installs an update from within the app. */
export const isStoreUpdateAvailable: Updates['isStoreUpdateAvailable'] = async () =>
  Platform.OS === 'android' && (await checkForUpdate()).updateAvailable;

export const startStoreUpdate: Updates['startStoreUpdate'] = async () => {
  await startUpdate(true);
};

export const getRunningUpdate: Updates['getRunningUpdate'] = () => ({
  createdAt: createdAt ?? undefined,
  updateId: updateId ?? undefined,
});
