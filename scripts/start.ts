import { startSandbox } from '../sandbox/startSandbox';
import { buildForBrowser } from './buildForBrowser';
import { greeting } from './greeting';
import { namedSettings, readServeOptions, requireFreePort } from './serveOptions';

/** Serves the app and the sandbox that it talks to on one port. */
export async function main(args: string[]): Promise<void> {
  const options = readServeOptions(args);
  await requireFreePort(options.port);
  const app = { folder: await buildForBrowser(), settings: namedSettings(), hasDesk: true };
  const sandbox = await startSandbox({ ...options, unasked: { reminders: true, pushes: true }, app });

  console.log(greeting(sandbox.url, sandbox.sampleUsers));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void sandbox.stop());
}
