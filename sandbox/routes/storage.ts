/*
 * Stores and hands out files under addresses that the object store has presigned, and lists stored
 * objects by prefix. Both file handlers get the object's name through one check of method, name
 * and query, so neither touches an object before that check passes. A download can be whole or a
 * single byte range.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { readQuery } from '../server/query';
import { Refusal } from '../server/refusal';
import type { ObjectStore } from '../world/objectStore';

const MAX_SIZE = 100 * 1024 * 1024;

interface FileRequest {
  Params: { '*': string };
  Body?: Buffer;
}

/** Uploads and downloads through presigned addresses. */
export function serveStorage(server: FastifyInstance, objects: ObjectStore): void {
  // Throws rather than returning nothing, so a caller that gets a name can use it at once.
  const nameOf = (method: 'GET' | 'PUT', { params, url }: FastifyRequest<FileRequest>) => {
    const name = params['*'];
    if (!objects.isPresigned(method, name, readQuery(url)))
      throw new Refusal(403, 'not presigned, or too late');
    return name;
  };

  server.get<{ Querystring: { prefix?: string } }>('/control/objects', async ({ query }) =>
    objects.list(query.prefix ?? ''),
  );

  // The registration opens a scope of its own; without it, removing the parsers would also take
  // JSON parsing from the server's other routes.
  server.register(async (storage) => {
    // An upload is taken as it comes, whatever it calls itself.
    storage.removeAllContentTypeParsers();
    const options = { parseAs: 'buffer', bodyLimit: MAX_SIZE } as const;
    storage.addContentTypeParser('*', options, (_request, body, done) => done(null, body));

    storage.get<FileRequest>('/storage/*', async (request, reply) => {
      const object = objects.get(nameOf('GET', request));
      if (!object) throw new Refusal(404, 'no such file');
      const { contentType, body } = object;
      reply.type(contentType).header('accept-ranges', 'bytes');
      // Players seek only in a file of which they can have a part.
      const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
      // Without a usable range header this is NaN, which makes the comparison below fail.
      const start = Number(first);
      // The end is inclusive and cut to the file: for 1000 bytes, "bytes=200-" gives 200 to 999
      // and "bytes=0-4999" gives 0 to 999.
      const end = Math.min(last ? Number(last) : body.length, body.length - 1);
      // Negated so that NaN lands here too. A start beyond the end also gets the whole file.
      if (!(start <= end)) return reply.send(body);
      return reply
        .code(206)
        .header('content-range', `bytes ${start}-${end}/${body.length}`)
        .send(body.subarray(start, end + 1));
    });
    storage.put<FileRequest>('/storage/*', async (request) => {
      const contentType = request.headers['content-type'] ?? 'application/octet-stream';
      // A request without a body is stored as an empty file.
      objects.put(nameOf('PUT', request), { contentType, body: request.body ?? Buffer.alloc(0) });
      return '';
    });
  });
}
