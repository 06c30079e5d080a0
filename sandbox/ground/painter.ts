import { toPng } from '../pictures/toPng';
import { drawTile, SIDE } from './drawTile';
import type { Order, Painting, Tile } from './paintTile';
import { drawTrafficTile } from './trafficTile';

// The process that `paintTile` starts.

function paint({ look, z, x, y, scale }: Tile): Promise<Buffer> {
  const drawing = look === 'traffic' ? drawTrafficTile(z, x, y) : drawTile(z, x, y, look);
  return toPng(drawing, { mode: 'width', value: SIDE * scale });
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
