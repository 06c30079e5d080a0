import { readdir, readFile } from 'node:fs/promises';
import { extname, join, relative, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { FastifyInstance, RouteHandlerMethod } from 'fastify';
import { withWayToDesk } from '../desk/deskPage';

export interface BrowserApp {
  /** Folder with the built browser app. */
  folder: string;
  /** Build settings that the page hands to the app; they win over the sandbox's own. */
  settings: Record<string, string>;
  /** A roomy window shows the app in a phone-sized frame, among the sample users and the controls. */
  hasDesk?: boolean;
}

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};
const PAGE = 'index.html';
const COMPRESSIBLE = /^(text|application|image\/svg|font\/(ttf|otf))/;

const brotli = promisify(brotliCompress);
const zip = promisify(gzip);

/** JSON that can't end the script element it stands in. */
const scriptJson = (value: unknown) =>
  JSON.stringify(value).replace(
    /[<>&\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

export function withSettings(html: string, settings: Record<string, string>): string {
  const script = `<script>globalThis.marsolvSettings = ${scriptJson(settings)}</script>`;
  const firstScript = html.search(/<script\b/i);
  const position = firstScript < 0 ? html.length : firstScript;
  return html.slice(0, position) + script + html.slice(position);
}

type Encoding = 'br' | 'gzip';

/** A file as it goes over the wire; each encoding is made once, when it is first asked for. */
class ServedFile {
  private readonly encoded = new Map<Encoding, Promise<Buffer>>();

  constructor(
    readonly body: Buffer,
    readonly contentType: string,
  ) {}

  readonly encode = (encoding: Encoding): Promise<Buffer> => {
    const known = this.encoded.get(encoding);
    if (known) return known;
    const made =
      encoding === 'br'
        ? brotli(this.body, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } })
        : zip(this.body);
    this.encoded.set(encoding, made);
    return made;
  };
}

function pickEncoding(accepted: string | undefined, contentType: string): Encoding | undefined {
  if (!accepted || !COMPRESSIBLE.test(contentType)) return undefined;
  if (/\bbr\b/.test(accepted)) return 'br';
  return /\bgzip\b/.test(accepted) ? 'gzip' : undefined;
}

/**
 * Serves the built browser app and returns what sends its page, to be put at further addresses. The page gets the
 * settings before the bundle runs; they are asked for with the first page, when the port is known.
 */
export async function serveBrowserApp(
  server: FastifyInstance,
  { folder, hasDesk }: BrowserApp,
  getSettings: () => Record<string, string>,
): Promise<RouteHandlerMethod> {
  const load = async (name: string): Promise<ServedFile> => {
    const contentType = CONTENT_TYPES[extname(name)] ?? 'application/octet-stream';
    const body = await readFile(join(folder, name));
    if (name !== PAGE) return new ServedFile(body, contentType);
    const page = withSettings(body.toString(), getSettings());
    return new ServedFile(Buffer.from(hasDesk ? withWayToDesk(page) : page), contentType);
  };

  const sendFile = (name: string): RouteHandlerMethod => {
    let file: Promise<ServedFile> | undefined;
    return async (request, reply) => {
      file ??= load(name);
      const { body, contentType, encode } = await file;
      const encoding = pickEncoding(request.headers['accept-encoding'], contentType);
      reply.header('content-type', contentType).header('vary', 'accept-encoding');
      if (!encoding) return reply.send(body);
      return reply.header('content-encoding', encoding).send(await encode(encoding));
    };
  };

  const sendPage = sendFile(PAGE);
  server.get('/', sendPage);
  const entries = await readdir(folder, { recursive: true, withFileTypes: true });
  for (const entry of entries) {
    if (!entry.isFile()) continue;
    const name = relative(folder, join(entry.parentPath, entry.name)).split(sep).join('/');
    server.get(`/${name}`, name === PAGE ? sendPage : sendFile(name));
  }
  return sendPage;
}
