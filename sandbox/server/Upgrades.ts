/*
 * Passes each WebSocket upgrade of a server to the handler registered for its path; others are
 * logged and cut off.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import type { FastifyInstance } from 'fastify';
import type { RefusalLog } from './refusalLog';

type Accept = (request: IncomingMessage, socket: Duplex, head: Buffer) => void;

/** Hands each request for a WebSocket to whoever serves its path. */
export class Upgrades {
  private readonly byPath = new Map<string, Accept>();

  constructor(server: FastifyInstance, refusals: RefusalLog) {
    server.server.on('upgrade', (request, socket, head) => {
      // Compares the whole URL, so a query string makes it another path.
      const accept = this.byPath.get(request.url ?? '');
      if (accept) return accept(request, socket, head);
      refusals.add('UPGRADE', request.url ?? '', 'unknown path');
      socket.destroy();
    });
  }

  serve(path: string, accept: Accept): void {
    // A second handler for a path replaces the first.
    this.byPath.set(path, accept);
  }
}
