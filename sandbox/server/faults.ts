import type { FastifyInstance, FastifyRequest } from 'fastify';
import { z } from 'zod';

/** What goes wrong with the requests whose address contains a text; delays come first. */
export const faultSchema = z.strictObject({
  path: z.string(),
  /** Milliseconds until the request is dealt with. */
  delay: z.number().positive().optional(),
  /** Answer with this HTTP status ... */
  status: z.number().int().min(400).max(599).optional(),
  /** ... or with an envelope of this code ... */
  code: z.number().int().optional(),
  msg: z.string().optional(),
  /** Further fields of the envelope's status. */
  message: z.string().optional(),
  name: z.string().optional(),
  /** ... or cut the connection ... */
  cut: z.boolean().optional(),
  /** ... or deal with the request, and lose the answer on its way. */
  lost: z.boolean().optional(),
  /** How many requests it strikes; all of them when absent. */
  times: z.number().int().positive().optional(),
});
export type Fault = z.infer<typeof faultSchema>;

/** Faults that a test has switched on; the newest that fits a request strikes it. */
export class Faults {
  private active: Fault[] = [];

  add(fault: Fault): void {
    this.active.unshift({ ...fault });
  }

  clear(): void {
    this.active = [];
  }

  private take(url: string): Fault | undefined {
    const fault = this.active.find(({ path }) => url.includes(path));
    if (fault?.times !== undefined) {
      fault.times -= 1;
      if (fault.times === 0) this.active.splice(this.active.indexOf(fault), 1);
    }
    return fault;
  }

  strike(server: FastifyInstance): void {
    const losing = new WeakSet<FastifyRequest>();
    server.addHook('onSend', (request, _reply, payload, done) => {
      // Cut before its first byte, a browser would send the request again by itself.
      if (losing.has(request))
        request.raw.socket.end(
          'HTTP/1.1 200 OK\r\naccess-control-allow-origin: *\r\ncontent-length: 2\r\n\r\n',
        );
      else done(null, payload);
    });
    server.addHook('onRequest', async (request, reply) => {
      if (request.url.startsWith('/control/')) return;
      const fault = this.take(request.url);
      if (!fault) return;
      if (fault.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay));
      if (fault.lost) {
        losing.add(request);
      } else if (fault.cut) {
        reply.hijack();
        request.raw.socket.destroy();
      } else if (fault.status) {
        await reply.code(fault.status).send({});
      } else if (fault.code !== undefined) {
        const { code, msg = 'Refused by the test', message, name } = fault;
        await reply.send({ status: { code, msg, message, name } });
      }
    });
  }
}
