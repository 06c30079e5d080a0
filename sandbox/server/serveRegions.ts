import type { FastifyInstance } from 'fastify';
import type { RegionWorld } from '../world/regionWorld';
import { type Endpoint, FileAnswer } from './endpoint';

/** The app names the type of its content even where it has none. */
function acceptEmptyBodies(server: FastifyInstance): void {
  const readJson = server.getDefaultJsonParser('error', 'error');
  server.removeContentTypeParser('application/json');
  server.addContentTypeParser<string>('application/json', { parseAs: 'string' }, (request, body, done) =>
    body === '' ? done(null) : readJson(request, body, done),
  );
}

/** Puts the endpoints below the base URL of each region, "/in/" and so on. */
export function serveRegions(
  server: FastifyInstance,
  regions: readonly RegionWorld[],
  endpoints: readonly Endpoint[],
): void {
  acceptEmptyBodies(server);
  for (const region of regions) {
    for (const { method, path, handle } of endpoints) {
      server.route<{ Params: Record<string, string> }>({
        method,
        url: `/${region.id}/${path}`,
        handler: async (request, reply) => {
          region.jobs.catchUp();
          const answer = await handle(request, region);
          if (!(answer instanceof FileAnswer)) return answer;
          if (answer.fileName) reply.header('content-disposition', `inline; filename="${answer.fileName}"`);
          return reply.type(answer.contentType).send(answer.body);
        },
      });
    }
  }
}
