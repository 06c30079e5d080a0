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
  const nameOf = (method: 'GET' | 'PUT', { params, url }: FastifyRequest<FileRequest>) => {
    const name = params['*'];
    if (!objects.isPresigned(method, name, readQuery(url)))
      throw new Refusal(403, 'not presigned, or too late');
    return name;
  };

  server.register(async (storage) => {
    // An upload is taken as it comes, whatever it calls itself.
    storage.removeAllContentTypeParsers();
    const options = { parseAs: 'buffer', bodyLimit: MAX_SIZE } as const;
    storage.addContentTypeParser('*', options, (_request, body, done) => done(null, body));

    storage.get<FileRequest>('/storage/*', async (request, reply) => {
      const object = objects.get(nameOf('GET', request));
      if (!object) throw new Refusal(404, 'no such file');
      return reply.type(object.contentType).send(object.body);
    });
    storage.put<FileRequest>('/storage/*', async (request) => {
      const contentType = request.headers['content-type'] ?? 'application/octet-stream';
      objects.put(nameOf('PUT', request), { contentType, body: request.body ?? Buffer.alloc(0) });
      return '';
    });
  });
}
