import type { FastifyInstance } from 'fastify';
import { dingSound } from '../files/dingSound';
import { documentPdf } from '../files/documentPdf';
import { TOPO_JSON_FILES } from '../files/topoJson';
import { cameraSigns } from '../pictures/camera';
import { flags } from '../pictures/flags';
import { logos } from '../pictures/logos';
import { markers } from '../pictures/markers';
import { signs } from '../pictures/signs';
import { vehicles } from '../pictures/vehicles';
import type { Clock } from '../world/clock';
import { DAY, HOUR } from '../world/fleet/calendar';

/** Drawings go out as SVG whatever their address ends in; image views look at the content type. */
const PICTURES: Record<string, string> = {
  ...cameraSigns,
  ...flags,
  ...logos,
  ...markers,
  ...signs,
  ...vehicles,
};

const DOCUMENTS: Record<string, string> = {
  'terms-and-conditions/Website-Terms-and-Conditions.pdf': 'Terms and conditions',
  'tnc/marsolv-privacy-policy.pdf': 'Privacy policy',
  'notices/maintenance.pdf': 'Planned maintenance',
};

/** Notices that are open now, by app; a notice with a link is for some people only. */
function createNotices(now: number, origin: string) {
  const notice = { startTime: now - HOUR, endTime: now + DAY, isEnabled: true, showAll: false };
  const maintenance = {
    ...notice,
    bannerText: 'Reports may arrive late tonight because of planned maintenance.',
    bannerType: 'warning',
    clickableText: 'Read more',
    url: `${origin}/assets/notices/maintenance.pdf`,
  };
  const news = {
    ...notice,
    bannerText: 'New: compare the fuel use of your vehicles in the reports.',
    bannerType: 'info',
    clickableText: '',
    url: '',
    showAll: true,
  };
  const past = { ...news, endTime: now - HOUR / 2, bannerText: 'This notice is over.' };
  return {
    'app-marsolv': [past, maintenance],
    'app-marsolv-us': [news],
    'app-marsolv-eu': [news],
    'app-ortex': [maintenance],
    'app-zelt': [maintenance],
  };
}

/** The host of pictures, documents and outage notices. */
export function serveAssets(server: FastifyInstance, clock: Clock): void {
  for (const [path, picture] of Object.entries(PICTURES)) {
    server.get(`/assets/${path}`, (_, reply) => reply.type('image/svg+xml').send(picture));
  }
  for (const [path, title] of Object.entries(DOCUMENTS)) {
    server.get(`/assets/${path}`, (_, reply) => reply.type('application/pdf').send(documentPdf(title)));
  }
  for (const [path, pack] of Object.entries(TOPO_JSON_FILES)) {
    server.get(`/assets/${path}`, (_, reply) => reply.type('application/octet-stream').send(pack()));
  }
  server.get('/assets/quelmar/sounds/ding-sound.mp3', (_, reply) =>
    reply.type('audio/wav').send(dingSound()),
  );
  for (const path of ['meta/banner1.json', 'meta/banner-test-2.json']) {
    server.get(`/assets/${path}`, async ({ host }) => createNotices(clock.now(), `http://${host}`));
  }
}
