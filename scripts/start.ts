import { parseArgs } from 'node:util';
import { startSandbox } from '../sandbox/startSandbox';
import { DEFAULT_SETTINGS } from '../src/core/env/settings';
import { buildForBrowser } from './buildForBrowser';
import { UserError } from './UserError';

/** The build settings that the environment names: `THIRD_PARTY=ortex npm start` serves the first partner's app. */
function namedSettings(): Record<string, string> {
  const named = Object.entries(process.env).flatMap(([name, value]) =>
    name in DEFAULT_SETTINGS && value !== undefined ? [[name, value]] : [],
  );
  return Object.fromEntries(named);
}

function readOptions(args: string[]) {
  const { values } = parseArgs({
    args,
    options: {
      port: { type: 'string', default: '8080' },
      seed: { type: 'string', default: '1' },
      vehicles: { type: 'string', default: '60' },
    },
  });
  return { port: Number(values.port), seed: Number(values.seed), vehicles: Number(values.vehicles) };
}

/** Serves the app and the sandbox that it talks to on one port: npm start -- --port 8080 --vehicles 5000 */
export async function main(args: string[]): Promise<void> {
  const options = readOptions(args);
  const app = { folder: buildForBrowser(), settings: namedSettings() };
  const sandbox = await startSandbox({ ...options, app }).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error;
    throw new UserError(
      `Port ${options.port} is in use. Choose another: npm start -- --port ${options.port + 1}`,
    );
  });

  console.log(`\nMarsolv runs at ${sandbox.url}\n`);
  console.table(sandbox.sampleUsers);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void sandbox.stop());
}
