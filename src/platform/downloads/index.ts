import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { PERMISSIONS, request } from 'react-native-permissions';
import type { Download, Downloads } from './types';

const ANDROID_10 = 29;

/** The system's download manager goes on when the app is closed, and reports in a notification. */
async function handToManager({ url, type, title, description }: Download, name: string) {
  if (Number(Platform.Version) < ANDROID_10) await request(PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE);
  const { fs } = ReactNativeBlobUtil;
  const path = `${fs.dirs.LegacyDownloadDir}/${name}`;
  // The manager would keep an older file and number the new one.
  await fs.unlink(path).catch(() => {});
  await ReactNativeBlobUtil.config({
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      mediaScannable: true,
      mime: type,
      title,
      description,
      path,
    },
  }).fetch('GET', url);
}

/** The Files app shows the app's documents as its folder of downloads. */
async function fetchIntoDocuments({ url }: Download, name: string) {
  const { fs } = ReactNativeBlobUtil;
  const path = `${fs.dirs.DocumentDir}/${name}`;
  const { status } = (await ReactNativeBlobUtil.config({ path, overwrite: true }).fetch('GET', url)).info();
  if (status < 300) return;
  await fs.unlink(path);
  throw new Error(`The download ended with status ${status}`);
}

export const download: Downloads['download'] = (asked) =>
  (Platform.OS === 'android' ? handToManager : fetchIntoDocuments)(
    asked,
    asked.fileName.replace(/[/\\:]/g, '-'),
  );
