import { showNativeAlert } from '@/platform/alert';
import { recordCall } from '@/platform/browser/platformDouble';
import { saveFile, shareFile } from '@/platform/files';
import type { SharedFile, Sharing } from './types';

async function toFile(file: SharedFile): Promise<File> {
  const content = 'bytes' in file ? new Uint8Array(file.bytes) : await (await fetch(file.uri)).blob();
  return new File([content], file.name, { type: file.type });
}

/** Most desktop browsers have no share sheet: there a file is downloaded and a text shown, to be copied. */
export const share: Sharing['share'] = async ({ file: shared, ...texts }) => {
  const file = shared && (await toFile(shared));
  recordCall('sharing', 'share', {
    ...texts,
    file: file && { name: file.name, type: file.type, size: file.size },
  });
  const content = { title: texts.subject || texts.title, text: texts.message, files: file && [file] };
  if (navigator.canShare?.(content)) {
    await navigator.share(content).catch((error: unknown) => {
      if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
    });
  } else if (file) {
    await shareFile(await saveFile(file.name, file));
  } else {
    showNativeAlert('Share', texts.message ?? '', [{ text: 'OK' }]);
  }
};
