import { resolve } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { drawTile, SIDE } from './drawTile';
import type { Order, Painting, Tile } from './paintTile';
import { drawTrafficTile } from './trafficTile';

// The process that `paintTile` starts.

/** The app's own letters, so that the ground looks the same on every machine. */
const FONT = {
  loadSystemFonts: false,
  fontFiles: ['Regular', 'SemiBold'].map((weight) => resolve(`assets/fonts/SourceSansPro-${weight}.ttf`)),
  defaultFontFamily: 'Source Sans Pro',
};

async function paint({ look, z, x, y, scale }: Tile): Promise<Buffer> {
  const drawing = look === 'traffic' ? drawTrafficTile(z, x, y) : drawTile(z, x, y, look);
  const image = await renderAsync(drawing, { font: FONT, fitTo: { mode: 'width', value: SIDE * scale } });
  return image.asPng();
}

const answer = (painting: Painting) => process.connected && process.send?.(painting);

process.on('message', ({ id, tile }: Order) =>
  paint(tile).then(
    (picture) => answer({ id, picture }),
    (failure: unknown) => answer({ id, failure }),
  ),
);
// Its sandbox has ended.
process.on('error', () => process.exit());
process.on('disconnect', () => process.exit());
