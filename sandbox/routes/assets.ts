/*
 * Registers a GET route under /assets for each picture, document, map pack and sound. Pictures are
 * held as SVG text and turned into PNG only when a path ending in .png is first asked for; the
 * other kinds are produced anew for each request.
 */
import type { FastifyInstance } from 'fastify';
import { dingSound } from '../files/dingSound';
import { documentPdf } from '../files/documentPdf';
import { TOPO_JSON_FILES } from '../files/topoJson';
import { cameraSigns } from '../pictures/camera';
import { flags } from '../pictures/flags';
import { instructions } from '../pictures/instructions';
import { logos } from '../pictures/logos';
import { markers } from '../pictures/markers';
import { signs } from '../pictures/signs';
import { toPng } from '../pictures/toPng';
import { vehicles } from '../pictures/vehicles';

/**
 * If two sets share a path, the later spread wins.
 */
const PICTURES: Record<string, string> = {
  ...cameraSigns,
  ...flags,
  ...instructions,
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

/** The host of pictures and documents. */
export function serveAssets(server: FastifyInstance): void {
  for (const [path, drawing] of Object.entries(PICTURES)) {
    // One slot for each path, kept by the route's closure for as long as the server lives.
    let picture: Promise<Buffer> | undefined;
    server.get(`/assets/${path}`, async (_, reply) => {
      // Moving pictures too: image views look at the content type, not at the ending.
      if (!path.endsWith('.png')) return reply.type('image/svg+xml').send(drawing);
      // The promise is stored, not the finished buffer, so requests that arrive while the first is
      // still being drawn wait for the same drawing instead of starting another.
      picture ??= toPng(drawing, { mode: 'zoom', value: 2 });
      return reply.type('image/png').send(await picture);
    });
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
}
