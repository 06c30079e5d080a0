import type { ViewInstance } from 'react-native';

interface CaptureOptions {
  /** Without its ending. */
  fileName: string;
  /** Of the picture, where it isn't the view's. */
  height?: number;
}

/**
 * Takes a picture of a view, which on Android needs `collapsable={false}`; the result is what `share` takes as its file.
 * The library serves browsers too, and is loaded late for their sake: there it is large.
 */
export async function captureView(view: ViewInstance, { fileName, height }: CaptureOptions) {
  const { captureRef } = await import('react-native-view-shot');
  const uri = await captureRef(view, { format: 'png', ...(height ? { height } : {}) });
  return { name: `${fileName}.png`, type: 'image/png', uri };
}
