import { File, Paths } from 'expo-file-system';
import Share from 'react-native-share';
import { openPhoneDialog } from '@/platform/phoneDialogs';
import type { SharedFile, Sharing } from './types';

/** Other apps show a file by the name that it has on the device. */
async function putIntoCache(shared: SharedFile): Promise<string> {
  const bytes = 'bytes' in shared ? shared.bytes : await new File(shared.uri).bytes();
  const file = new File(Paths.cache, shared.name.replace(/[/\\:]/g, '-'));
  file.create({ overwrite: true });
  await file.write(bytes);
  return file.uri;
}

/** The result isn't looked at: Android calls some finished shares cancelled. */
export const share: Sharing['share'] = async ({ file, ...texts }) => {
  // An iPhone opens nothing then, and never answers.
  if (!file && !texts.message) throw new Error('There is nothing to share.');
  const content = { ...texts, ...(file && { url: await putIntoCache(file), type: file.type }) };
  await openPhoneDialog(() => Share.open({ ...content, failOnCancel: false }));
};
