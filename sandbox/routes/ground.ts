/*
 * Checks the address of a map tile and answers with a freshly painted PNG, which browsers may keep
 * for an hour.
 */
import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import { paintTile } from '../ground/paintTile';
import { Refusal } from '../server/refusal';

const whole = z.coerce.number().int().nonnegative();
const tileAddress = z
  .object({
    look: z.enum(['plain', 'satellite', 'hybrid', 'traffic']),
    z: whole.max(18),
    x: whole,
    file: z.string().regex(/^\d+(@2x)?\.png$/),
  })
  .transform(({ file, ...tile }) => ({
    ...tile,
    y: Number.parseInt(file, 10),
    scale: file.includes('@') ? 2 : 1,
  }))
  .refine((tile) => Math.max(tile.x, tile.y) < 2 ** tile.z);

/** The ground under the browser's map, as picture tiles. */
export function serveGround(server: FastifyInstance): void {
  server.get('/assets/ground/:look/:z/:x/:file', async ({ params }, reply) => {
    const { data: tile } = tileAddress.safeParse(params);
    if (!tile) throw new Refusal(404, 'no such tile');
    const picture = await paintTile(tile);
    return reply.type('image/png').header('cache-control', 'max-age=3600').send(picture);
  });
}
