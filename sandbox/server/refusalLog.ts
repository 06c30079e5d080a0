import type { FastifyInstance } from 'fastify';
import { fail } from './envelope';
import { Refusal } from './refusal';

const withoutSecrets = (url: string) => url.replace(/(token=|getbytoken\/)[^&?]*/g, '$1…');

/** Requests that no correct client sends, with what was wrong. */
export class RefusalLog {
  readonly lines: string[] = [];

  add(method: string, url: string, reason: string): void {
    const line = `${method} ${withoutSecrets(url)}: ${reason}`;
    this.lines.push(line);
    console.warn(`Refused ${line}`);
  }

  watch(server: FastifyInstance): void {
    server.setNotFoundHandler(async (request, reply) => {
      this.add(request.method, request.url, 'unknown path');
      return reply.code(404).send(fail(404, 'Unknown path'));
    });
    server.setErrorHandler(async (error: Error & { statusCode?: number }, request, reply) => {
      const status = error instanceof Refusal ? error.httpStatus : (error.statusCode ?? 500);
      this.add(request.method, request.url, status === 500 ? (error.stack ?? error.message) : error.message);
      return reply.code(status).send(fail(status, error.message));
    });
  }
}
