import { resolve } from 'node:path';
import type { ResvgRenderOptions } from '@resvg/resvg-js';

/** The app's own letters, so that a drawing looks the same on every machine. */
export const FONT = {
  loadSystemFonts: false,
  fontFiles: ['Regular', 'SemiBold', 'Bold'].map((weight) =>
    resolve(__dirname, `../../assets/fonts/SourceSansPro-${weight}.ttf`),
  ),
  defaultFontFamily: 'Source Sans Pro',
};

/** The picture of an SVG drawing, in its own size unless `fitTo` says another. */
export async function toPng(drawing: string, fitTo?: ResvgRenderOptions['fitTo']): Promise<Buffer> {
  const { renderAsync } = await import('@resvg/resvg-js');
  return (await renderAsync(drawing, { font: FONT, fitTo })).asPng();
}
