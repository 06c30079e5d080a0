import { showNativeAlert } from '@/platform/alert';
import type { Files } from './types';

/** Milliseconds between two downloads: of those that begin together, Safari's engine saves only the last. */
const APART = 100;
let lastTurn = Promise.resolve();

function waitForTurn(): Promise<void> {
  const turn = lastTurn;
  lastTurn = turn.then(() => new Promise((resolve) => setTimeout(resolve, APART)));
  return turn;
}

/** The object URL stays for `shareFile`; the browser frees it with the page. */
export const saveFile: Files['saveFile'] = async (name, data) => {
  const uri = URL.createObjectURL(data instanceof Blob ? data : new Blob([new Uint8Array(data)]));
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  await waitForTurn();
  link.click();
  return { name, uri };
};

export const shareFile: Files['shareFile'] = async ({ name, uri }) => {
  const blob = await (await fetch(uri)).blob();
  const share = { files: [new File([blob], name, { type: blob.type })] };
  if (!navigator.canShare?.(share)) {
    showNativeAlert('Share', `This browser can't share files. "${name}" is among its downloads.`, [
      { text: 'OK' },
    ]);
    return;
  }
  await navigator.share(share).catch((error: unknown) => {
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  });
};
