import type { FastifyInstance } from 'fastify';
import type { Clock } from '../world/clock';
import type { Secrets } from '../world/secrets';
import { readQuery } from './query';
import { Refusal } from './refusal';

interface StoredObject {
  contentType: string;
  body: Uint8Array;
}
type Method = 'GET' | 'PUT';

const LIFETIME = 15 * 60_000;

/** Files that are put and fetched through presigned addresses, each good for one method, one name and 15 minutes. */
export class ObjectStore {
  private readonly objects = new Map<string, StoredObject>();

  constructor(
    private readonly clock: Clock,
    private readonly secrets: Secrets,
  ) {}

  put(name: string, object: StoredObject): void {
    this.objects.set(name, object);
  }

  get(name: string): StoredObject | undefined {
    return this.objects.get(name);
  }

  presign(origin: string, method: Method, name: string): string {
    const expires = this.clock.now() + LIFETIME;
    const signature = this.secrets.sign(`${method} ${name} ${expires}`);
    const path = name.split('/').map(encodeURIComponent).join('/');
    return `${origin}/storage/${path}?expires=${expires}&signature=${signature}`;
  }

  private check(method: Method, name: string, url: string): void {
    const { expires = '', signature = '' } = readQuery(url);
    if (!this.secrets.isSigned(`${method} ${name} ${expires}`, signature))
      throw new Refusal(403, 'wrong signature');
    if (Number(expires) < this.clock.now()) throw new Refusal(403, 'signature expired');
  }

  serve(server: FastifyInstance): void {
    server.register(async (storage) => {
      // An upload is taken as it comes, whatever it calls itself.
      storage.removeAllContentTypeParsers();
      const options = { parseAs: 'buffer', bodyLimit: 100 * 1024 * 1024 } as const;
      storage.addContentTypeParser('*', options, (_request, body, done) => done(null, body));

      storage.get<{ Params: { '*': string } }>('/storage/*', async (request, reply) => {
        const name = request.params['*'];
        this.check('GET', name, request.url);
        const object = this.objects.get(name);
        if (!object) throw new Refusal(404, 'no such object');
        return reply.type(object.contentType).send(object.body);
      });
      storage.put<{ Params: { '*': string }; Body?: Buffer }>('/storage/*', async (request, reply) => {
        const name = request.params['*'];
        this.check('PUT', name, request.url);
        const contentType = request.headers['content-type'] ?? 'application/octet-stream';
        this.put(name, { contentType, body: request.body ?? Buffer.alloc(0) });
        return reply.send();
      });
    });
  }
}
