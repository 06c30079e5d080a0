import { saveFile } from '@/platform/files';
import type { Downloads } from './types';

/** A link can't name a file of another host, so the page fetches it first. */
export const download: Downloads['download'] = async ({ url, fileName }) => {
  const answer = await fetch(url, { credentials: 'omit' });
  if (!answer.ok) throw new Error(`The download ended with status ${answer.status}`);
  await saveFile(fileName.replace(/[/\\]/g, '-'), await answer.blob());
};
