import type { Clock } from './clock';
import type { Secrets } from './secrets';

export interface StoredObject {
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

  /** The size in bytes of each file whose name begins so. */
  list(prefix: string): Record<string, number> {
    const found = [...this.objects].filter(([name]) => name.startsWith(prefix));
    return Object.fromEntries(found.map(([name, { body }]) => [name, body.length]));
  }

  /** The address, without its host, at which a file can be fetched or put. */
  presign(method: Method, name: string): string {
    const expires = this.clock.now() + LIFETIME;
    const signature = this.secrets.sign(`${method} ${name} ${expires}`);
    const path = name.split('/').map(encodeURIComponent).join('/');
    return `/storage/${path}?expires=${expires}&signature=${signature}`;
  }

  isPresigned(
    method: Method,
    name: string,
    { expires = '', signature = '' }: Record<string, string | string[]>,
  ): boolean {
    return (
      this.secrets.isSigned(`${method} ${name} ${expires}`, String(signature)) &&
      Number(expires) >= this.clock.now()
    );
  }
}
