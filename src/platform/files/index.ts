import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { PERMISSIONS, request } from 'react-native-permissions';
import { readBytes } from './readBytes';
import type { Files } from './types';

const ANDROID_10 = 29;

/** Up to Android 9 the download folder is open only to apps that the user lets write to the shared storage. */
async function copyToDownloads(file: File): Promise<void> {
  if (Number(Platform.Version) < ANDROID_10) await request(PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE);
  // A more telling type would make Android append the ending that it expects for it.
  const entry = { name: file.name, parentFolder: '', mimeType: 'application/octet-stream' };
  // Takes a path; a URI would name another file as soon as the name has a blank.
  const path = decodeURIComponent(file.uri);
  await ReactNativeBlobUtil.MediaCollection.copyToMediaStore(entry, 'Download', path);
}

export const saveFile: Files['saveFile'] = async (name, data) => {
  // On iOS the Files app shows the app's documents as its folder of downloads.
  const folder = Platform.OS === 'ios' ? Paths.document : Paths.cache;
  const file = new File(folder, name.replace(/[/\\]/g, '-'));
  file.create({ overwrite: true });
  file.write(await readBytes(data));
  if (Platform.OS === 'android') await copyToDownloads(file);
  return { name: file.name, uri: file.uri };
};

export const shareFile: Files['shareFile'] = ({ uri }) => shareAsync(uri);
