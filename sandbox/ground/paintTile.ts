import { resolve } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { drawTile, SIDE } from './drawTile';
import type { LookName } from './looks';
import { drawTrafficTile } from './trafficTile';

/** The app's own letters, so that the ground looks the same on every machine. */
const FONT = {
  loadSystemFonts: false,
  fontFiles: ['Regular', 'SemiBold'].map((weight) => resolve(`assets/fonts/SourceSansPro-${weight}.ttf`)),
  defaultFontFamily: 'Source Sans Pro',
};
const KEPT_TILES = 600;

/** The longest unused first. */
const painted = new Map<string, Promise<Buffer>>();

async function paint(name: LookName | 'traffic', z: number, x: number, y: number, scale: number) {
  const drawing = name === 'traffic' ? drawTrafficTile(z, x, y) : drawTile(z, x, y, name);
  const image = await renderAsync(drawing, { font: FONT, fitTo: { mode: 'width', value: SIDE * scale } });
  return image.asPng();
}

/**
 * A tile as a PNG picture. A browser could show the drawing itself, but takes it apart on the thread that also
 * answers the finger, anew for each tile.
 */
export function paintTile(...tile: Parameters<typeof paint>): Promise<Buffer> {
  const key = tile.join();
  const picture = painted.get(key) ?? paint(...tile);
  painted.delete(key);
  painted.set(key, picture);
  const [oldest = key] = painted.keys();
  if (painted.size > KEPT_TILES) painted.delete(oldest);
  return picture;
}
