import { Platform } from 'react-native';
import { launchCamera } from 'react-native-image-picker';
import { PERMISSIONS, request } from 'react-native-permissions';
import { openPhoneDialog } from '@/platform/phoneDialogs';
import type { Photos } from './types';

const LAST_ANDROID_WITH_STORAGE_PERMISSION = 28;

/** Where saving needs a permission of its own, the library would take no photo at all without it. */
async function maySaveToLibrary(): Promise<boolean> {
  if (Platform.OS !== 'android' || Platform.Version > LAST_ANDROID_WITH_STORAGE_PERMISSION) return true;
  return (await request(PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE)) === 'granted';
}

export const takePhoto: Photos['takePhoto'] = async () => {
  const saveToPhotos = await maySaveToLibrary();
  return openPhoneDialog(() =>
    launchCamera({ mediaType: 'photo', quality: 0.7, includeBase64: false, saveToPhotos }),
  );
};
