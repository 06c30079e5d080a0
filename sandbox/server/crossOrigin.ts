import type { FastifyInstance } from 'fastify';

/**
 * Lets pages of the other host names in. Nothing here goes by cookies, and a browser that has been redirected between
 * hosts no longer names its origin, so every origin is allowed.
 */
export function allowOtherOrigins(server: FastifyInstance): void {
  server.addHook('onRequest', async (request, reply) => {
    reply.header('access-control-allow-origin', '*');
    reply.header('access-control-expose-headers', 'content-disposition');
    const isPreflight = request.method === 'OPTIONS' && request.headers['access-control-request-method'];
    if (!isPreflight) return;
    reply.header('access-control-allow-methods', 'GET, POST, PUT');
    reply.header('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*');
    reply.header('access-control-max-age', '600');
    await reply.code(204).send();
  });
}
