/*
 * Reports a fixed set of services as up, either the one named in the path or, for "all", the whole
 * set; a name outside the set is refused with 404.
 */
import type { FastifyInstance } from 'fastify';
import { Refusal } from '../server/refusal';

const SERVICES = ['api', 'live-feed', 'reports', 'subscription'];

/** An outside service that tells which parts of the back end run. */
export function serveStatus(server: FastifyInstance): void {
  server.get<{ Params: { service: string } }>(
    '/status/getStatus/:service',
    async ({ params: { service } }) => {
      const asked = service === 'all' ? SERVICES : SERVICES.filter((name) => name === service);
      if (asked.length === 0) throw new Refusal(404, `no service "${service}"`);
      return Object.fromEntries(asked.map((name) => [name, 'up']));
    },
  );
}
