import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import type { Clock } from '../world/clock';
import { DAY, HOUR } from '../world/fleet/calendar';

const noticeSchema = z.strictObject({
  bannerText: z.string().min(1),
  bannerType: z.enum(['info', 'warning']).default('info'),
  /** A notice with a link is for those who manage an account. */
  clickableText: z.string().default(''),
  /** Also in the USA and in Europe. */
  showAll: z.boolean().default(false),
});
export type Notice = z.input<typeof noticeSchema>;

const APPS = ['app-marsolv', 'app-marsolv-us', 'app-marsolv-eu', 'app-ortex', 'app-zelt'];

/** The file of outage notices. It has none until somebody announces one. */
export function serveNotices(server: FastifyInstance, clock: Clock): void {
  const notices: object[] = [];

  server.post('/control/notices', async ({ body, host }) => {
    const notice = noticeSchema.parse(body);
    const url = notice.clickableText && `http://${host}/assets/notices/maintenance.pdf`;
    notices.push({
      ...notice,
      url,
      isEnabled: true,
      startTime: clock.now() - HOUR,
      endTime: clock.now() + DAY,
    });
    return {};
  });

  for (const path of ['meta/banner1.json', 'meta/banner-test-2.json']) {
    server.get(`/assets/${path}`, async () => Object.fromEntries(APPS.map((app) => [app, notices])));
  }
}
