import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import type { Upload } from './types';

/** Bytes go through a file too: Android's own requests refuse a body without a content type. */
export const upload: Upload = async (url, content, { contentType, onProgress, signal }) => {
  const isBytes = content instanceof Uint8Array;
  const file = isBytes ? new File(Paths.cache, randomUUID()) : new File(content.uri);
  try {
    if (isBytes) await file.write(content);
    const { status } = await file.upload(url, {
      httpMethod: 'PUT',
      headers: contentType ? { 'Content-Type': contentType } : {},
      onProgress: ({ bytesSent, totalBytes }) => onProgress?.({ loaded: bytesSent, total: totalBytes }),
      signal,
    });
    return status;
  } finally {
    if (isBytes && file.exists) file.delete();
  }
};
