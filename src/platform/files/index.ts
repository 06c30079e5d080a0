import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { PERMISSIONS, request } from 'react-native-permissions';
import { openPhoneDialog } from '@/platform/phoneDialogs';
import { readBytes } from './readBytes';
import type { Files } from './types';

const ANDROID_10 = 29;

async function copyToDownloads(file: File): Promise<void> {
  // A telling type would make Android append the ending that it expects for it.
  let mimeType = 'application/octet-stream';
  if (Number(Platform.Version) < ANDROID_10) {
    // There the folder is open only to apps that the user lets write to the shared storage,
    // and the library itself appends an ending, unless it gets no type.
    await request(PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE);
    mimeType = '';
  }
  // Takes a path; a URI would name another file as soon as the name has a blank.
  const path = decodeURIComponent(file.uri);
  const entry = { name: file.name, parentFolder: '', mimeType };
  await ReactNativeBlobUtil.MediaCollection.copyToMediaStore(entry, 'Download', path);
}

export const saveFile: Files['saveFile'] = async (name, data) => {
  // On iOS the Files app shows the app's documents as its folder of downloads.
  const folder = Platform.OS === 'ios' ? Paths.document : Paths.cache;
  // Android's shared storage takes no colon in a name either.
  const file = new File(folder, name.replace(Platform.OS === 'android' ? /[/\\:]/g : /[/\\]/g, '-'));
  file.create({ overwrite: true });
  await file.write(await readBytes(data));
  if (Platform.OS === 'android') await copyToDownloads(file);
  return { name: file.name, uri: file.uri };
};

export const shareFile: Files['shareFile'] = ({ uri }) => openPhoneDialog(() => shareAsync(uri));
