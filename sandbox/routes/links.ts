/*
 * Lets one server answer under two host names: go.localhost redirects short links, and
 * app.localhost sends the web app's page. A region's link takes two hops, first to its own /open
 * path, then to the app with a temp_token in the query.
 */
import type { FastifyInstance, RouteHandlerMethod } from 'fastify';
import { LINK_TARGETS } from '../world/links';
import type { RegionWorld } from '../world/regionWorld';

/** Short links of each region, "/in/alert" and so on, and some that lead nowhere. */
export function serveLinks(
  server: FastifyInstance,
  regions: readonly RegionWorld[],
  sendPage: RouteHandlerMethod,
): void {
  const constraints = { host: /^go\.localhost(:\d+)?$/ };
  const redirect = (path: string, status: number, target: string) =>
    server.get(path, { constraints }, (_, reply) => reply.redirect(target, status));
  /** The same port under the web app's name. */
  const redirectToApp = (path: string, target: string) =>
    server.get(path, { constraints }, ({ host }, reply) =>
      reply.redirect(`http://${host.replace('go.', 'app.')}${target}`, 301),
    );

  for (const { id, links } of regions) {
    for (const target of LINK_TARGETS) {
      // Encoded because a raw + or & would change the query's meaning. The token is read while the
      // routes are set up, so a link repeats the same one on each visit.
      const token = encodeURIComponent(links.tokenOf(target));
      redirect(`/${id}/${target}`, 302, `/${id}/${target}/open`);
      redirectToApp(`/${id}/${target}/open`, `/${target}?temp_token=${token}&source=sms`);
    }
  }
  // Leads back to itself without end, so the client's own limit has to stop it.
  redirect('/loop', 302, '/loop');
  redirectToApp('/no-token', '/alert?source=sms');
  redirectToApp('/expired', '/alert?temp_token=expired');
  server.get('/*', { constraints }, (_, reply) => reply.code(404).send('This link leads nowhere.'));

  server.get('/*', { constraints: { host: /^app\.localhost(:\d+)?$/ } }, sendPage);
}
