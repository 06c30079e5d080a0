/*
 * Plays the push service for browsers over server-sent events. Opening a stream adds a phone to a
 * set that the timer, the clock's moves and the control request share. On each look a phone gets
 * what fell due since its `servedUntil`, which then moves up to the present. The control request
 * instead repeats the newest notification of one kind and leaves that mark alone.
 */
import type { ServerResponse } from 'node:http';
import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import { PUSH_APP_ID } from '../buildSettings';
import { Refusal } from '../server/refusal';
import { vehiclesOpenTo } from '../world/access';
import type { Clock } from '../world/clock';
import type { Person } from '../world/people';
import type { RegionWorld } from '../world/regionWorld';
import { KEPT_FOR, type Notification, notificationsOf, pushOf, wantsPush } from './notifications';

const LOOKS_EVERY = 15_000;

/** A browser that plays a registered phone. */
interface Phone {
  region: RegionWorld;
  person: Person;
  stream: ServerResponse;
  /** It has had what was due until this moment. */
  servedUntil: number;
}

const pushRequest = z.strictObject({ kind: z.string().min(1), username: z.string().optional() });

const sentTo = ({ region, person }: Phone, from: number, to: number) =>
  notificationsOf(region, person, vehiclesOpenTo(person, region.vehicles), { from, to });

function send({ region, person, stream }: Phone, notification: Notification): void {
  // JSON escapes line breaks within the texts, so the blank line at the end is what closes the
  // event.
  stream.write(`data: ${JSON.stringify(pushOf(notification, region.preferences.of(person)))}\n\n`);
}

/** Sends the newest notification of a kind once more, or tells why it can't. */
function resend(phone: Phone, kind: string, now: number): string | undefined {
  const { region, person } = phone;
  const newest = sentTo(phone, now - KEPT_FOR, now).find((notification) => notification.kind === kind);
  if (!newest) return `${person.record.firstName} has had none of these for a week.`;
  // The list was filtered by the settings at the time of sending, so a kind switched off since
  // then is caught here.
  if (!wantsPush(person, region.preferences.of(person), newest)) {
    return `${person.record.firstName} has switched these off.`;
  }
  send(phone, newest);
  return undefined;
}

/** The push service, for browsers: an event stream for each registered user. */
export function servePushes(server: FastifyInstance, regions: readonly RegionWorld[], clock: Clock): void {
  const phones = new Set<Phone>();

  server.get<{ Params: { appId: string; userId: string } }>('/push/:appId/:userId', ({ params }, reply) => {
    const region = regions.find((candidate) => candidate.personById(params.userId));
    const person = region?.personById(params.userId);
    // This must come before the hijack, while Fastify can still send the 404 itself.
    if (params.appId !== PUSH_APP_ID || !region || !person) throw new Refusal(404, 'unknown app or user');

    const stream = reply.hijack().raw;
    stream.writeHead(200, { 'content-type': 'text/event-stream', 'access-control-allow-origin': '*' });
    // Without it the headers would wait for the first event.
    stream.flushHeaders();
    const phone = { region, person, stream, servedUntil: clock.now() };
    phones.add(phone);
    stream.on('close', () => phones.delete(phone));
  });

  // Without a user name it is for whoever is signed in.
  server.post('/control/push', async ({ body }, reply) => {
    const { kind, username } = pushRequest.parse(body);
    const obstacles = [...phones]
      .filter(({ person }) => !username || person.record.username === username)
      .map((phone) => resend(phone, kind, clock.now()));
    // `undefined` stands for a push that went out, so one served phone is enough for success. With
    // no matching phone the list is empty and the default reason applies.
    if (obstacles.includes(undefined)) return {};
    return reply
      .code(409)
      .send({ reason: obstacles[0] ?? 'No phone takes pushes yet. Sign in and wait a moment.' });
  });

  function sendWhatIsDue(): void {
    const now = clock.now();
    for (const phone of phones) {
      // After a jump of 30 days, the last seven are sent, not the whole month.
      const from = Math.max(phone.servedUntil, now - KEPT_FOR);
      // Set before the check below, so what falls due while pushes are switched off isn't saved up
      // for later.
      phone.servedUntil = now;
      if (!phone.region.unasked.pushes || from >= now) continue;
      // The list comes newest first; reversed, it reaches the phone in the order of sending.
      for (const notification of sentTo(phone, from, now).reverse()) send(phone, notification);
    }
  }

  clock.onMove(sendWhatIsDue);
  const timer = setInterval(sendWhatIsDue, LOOKS_EVERY);
  server.addHook('preClose', async () => clearInterval(timer));
}
