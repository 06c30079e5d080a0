/*
 * Registers the /control routes on a Fastify server, with which a caller steers and inspects the
 * running world directly. The routes close over the one `controlled` bundle given at registration,
 * so what they change is what other holders of those same objects see. A body is parsed before the
 * state it concerns is touched, so one that doesn't fit throws and changes nothing.
 */
import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import { type Faults, faultSchema } from '../server/faults';
import type { LiveFeed } from '../server/liveFeed';
import type { RefusalLog } from '../server/refusalLog';
import type { Clock } from '../world/clock';
import type { RegionWorld } from '../world/regionWorld';

interface Controlled {
  clock: Clock;
  regions: readonly RegionWorld[];
  feeds: readonly LiveFeed[];
  faults: Faults;
  refusals: RefusalLog;
}

/**
 * Both shapes are strict, so a body with both keys, or with neither, is refused.
 */
const clockSchema = z.union([z.strictObject({ now: z.number() }), z.strictObject({ forward: z.number() })]);

/** How tests make things go wrong, read text messages and let time pass. */
export function serveControl(server: FastifyInstance, controlled: Controlled): void {
  const { clock, regions, feeds, faults, refusals } = controlled;

  server.post('/control/faults', async ({ body }) => {
    faults.add(faultSchema.parse(body));
    return {};
  });
  server.delete('/control/faults', async () => {
    faults.clear();
    return {};
  });

  server.post('/control/feed', async ({ body }) => {
    const { cut } = z.strictObject({ cut: z.boolean() }).parse(body);
    for (const feed of feeds) feed.cut(cut);
    return {};
  });

  server.post('/control/expire', async ({ body }) => {
    const { username } = z.strictObject({ username: z.string() }).parse(body);
    // The username is looked up in each region, and a region that doesn't know it adds an empty
    // list. An unknown username therefore gives `ended: 0`, not an error.
    const ended = regions.flatMap((region) => {
      const person = region.personByUsername(username);
      return person ? region.sessions.endAll(person.record.id) : [];
    });
    return { ended: ended.length };
  });

  server.get('/control/messages', async () => {
    // Regions that have sent nothing drop out through the empty array. `codes` travels with each
    // entry because the text must be read from the region that sent it.
    const [newest] = regions
      .flatMap(({ codes }) => (codes.lastSent ? { ...codes.lastSent, codes } : []))
      .sort((one, other) => other.at - one.at);
    if (!newest) return { text: 'None has been sent yet.' };
    return { text: `To +${newest.phone}: ${newest.codes.lastMessage(newest.phone)}` };
  });
  server.get<{ Params: { phone: string } }>('/control/messages/:phone', async ({ params }) => {
    // Takes the first region, in list order, that has a message for this phone, not the latest
    // across regions. Without a message, both fields of the answer are undefined.
    const message = regions.map(({ codes }) => codes.lastMessage(params.phone)).find(Boolean);
    return { message, code: message?.match(/\d{4}/)?.[0] };
  });

  server.post('/control/clock', async ({ body }) => {
    const change = clockSchema.parse(body);
    // `now` is absolute and `forward` relative: at 1000, a forward of 500 moves the clock to 1500.
    clock.moveTo('now' in change ? change.now : clock.now() + change.forward);
    return { now: clock.now() };
  });

  server.post('/control/geofences', async ({ body }) => {
    const { username, count } = z.strictObject({ username: z.string(), count: z.number() }).parse(body);
    for (const region of regions) {
      const person = region.personByUsername(username);
      if (person) region.geofences.of({ person }).scatter(count);
    }
    return {};
  });

  server.get('/control/refusals', async () => refusals.lines);
}
