import type { FastifyInstance } from 'fastify';
import type { RegionWorld } from '../world/regionWorld';
import { type Endpoint, FileAnswer } from './endpoint';

/** Puts the endpoints below the base URL of each region, "/in/" and so on. */
export function serveRegions(
  server: FastifyInstance,
  regions: readonly RegionWorld[],
  endpoints: readonly Endpoint[],
): void {
  for (const region of regions) {
    for (const { method, path, handle } of endpoints) {
      server.route<{ Params: Record<string, string> }>({
        method,
        url: `/${region.id}/${path}`,
        handler: async (request, reply) => {
          const answer = await handle(request, region);
          return answer instanceof FileAnswer ? reply.type(answer.contentType).send(answer.body) : answer;
        },
      });
    }
  }
}
