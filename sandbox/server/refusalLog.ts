import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { Refusal } from './refusal';

const withoutSecrets = (line: string) => line.replace(/(token=|getbytoken\/)[^&?:'\s]*/g, '$1…');

/** Requests that no correct client sends, with what was wrong. */
export class RefusalLog {
  readonly lines: string[] = [];

  add(method: string, url: string, reason: string): void {
    const line = withoutSecrets(`${method} ${url}: ${reason}`);
    this.lines.push(line);
    console.warn(`Refused ${line}`);
  }

  /** Logs what went wrong with a request, and answers it. */
  readonly refuse = (
    error: Error & { statusCode?: number },
    request: FastifyRequest,
    reply: FastifyReply,
  ) => {
    const refusal = error instanceof Refusal ? error : new Refusal(error.statusCode ?? 500, error.message);
    const isOurFault = refusal.statusCode === 500;
    this.add(request.method, request.url, isOurFault ? (error.stack ?? error.message) : error.message);
    reply.code(refusal.statusCode).send(refusal.answer);
  };

  watch(server: FastifyInstance): void {
    server.setErrorHandler(this.refuse);
    server.setNotFoundHandler((request, reply) =>
      this.refuse(new Refusal(404, 'unknown path'), request, reply),
    );
  }
}
