import type { Upload, UploadContent } from './types';

const read = async (content: UploadContent) =>
  content instanceof Uint8Array ? new Uint8Array(content) : (await fetch(content.uri)).blob();

export const upload: Upload = async (url, content, { contentType, onProgress, signal }) => {
  // The request names the type of its blob.
  const body = new Blob([await read(content)], { type: contentType });
  signal?.throwIfAborted();
  // Unlike `fetch`, it tells how much has gone out.
  const request = new XMLHttpRequest();
  const abort = () => request.abort();
  signal?.addEventListener('abort', abort);
  return new Promise((resolve, reject) => {
    request.upload.onprogress = ({ loaded, total }) => onProgress?.({ loaded, total });
    request.onloadend = () => {
      signal?.removeEventListener('abort', abort);
      if (request.status) resolve(request.status);
      else reject(new Error('The upload got no answer.'));
    };
    request.open('PUT', url);
    request.send(body);
  });
};
