import { createServer } from 'node:net';
import { parseArgs } from 'node:util';
import { DEFAULT_SETTINGS } from '../src/core/env/settings';
import { UserError } from './UserError';

/** What `npm start` and `npm run dev` take: npm start -- --port 8080 --vehicles 5000 --seed 1 */
const OPTIONS = {
  port: { type: 'string', default: '8080' },
  vehicles: { type: 'string', default: '60' },
  seed: { type: 'string', default: '1' },
} as const;
const LAST_PORT = 65_535;

function parseOptions(args: string[]) {
  try {
    return parseArgs({ args, options: OPTIONS }).values;
  } catch {
    throw new UserError(`The options are: -- --${Object.keys(OPTIONS).join(' … --')} …`);
  }
}

export function readServeOptions(args: string[]) {
  const options = parseOptions(args);
  const read = (name: keyof typeof OPTIONS) => {
    if (!/^\d{1,9}$/.test(options[name])) throw new UserError(`--${name} takes a whole number.`);
    return Number(options[name]);
  };
  return { port: read('port'), vehicles: read('vehicles'), seed: read('seed') };
}

/** The build settings that the environment names: `THIRD_PARTY=ortex npm start` serves the first partner's app. */
export function namedSettings(): Record<string, string> {
  const named = Object.entries(process.env).flatMap(([name, value]) =>
    name in DEFAULT_SETTINGS && value !== undefined ? [[name, value]] : [],
  );
  return Object.fromEntries(named);
}

/** Says so at once when a port can't be had, rather than after a minute's work. */
export async function requireFreePort(port: number): Promise<void> {
  if (port > LAST_PORT) throw new UserError(`There is no port ${port}: the last is ${LAST_PORT}.`);
  const server = createServer();
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, 'localhost', () => server.close(() => resolve()));
  }).catch(() => {
    throw new UserError(
      `Port ${port} is in use or reserved. Choose another by adding: -- --port ${port + 10 < LAST_PORT ? port + 10 : OPTIONS.port.default}`,
    );
  });
}
