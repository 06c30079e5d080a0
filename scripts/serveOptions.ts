import { parseArgs } from 'node:util';
import { DEFAULT_SETTINGS } from '../src/core/env/settings';
import { UserError } from './UserError';

/** Reads what `npm start` and `npm run dev` take: --port 8080 --vehicles 5000 --seed 1 */
export function readServeOptions(args: string[]) {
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

/** The build settings that the environment names: `THIRD_PARTY=ortex npm start` serves the first partner's app. */
export function namedSettings(): Record<string, string> {
  const named = Object.entries(process.env).flatMap(([name, value]) =>
    name in DEFAULT_SETTINGS && value !== undefined ? [[name, value]] : [],
  );
  return Object.fromEntries(named);
}

/** Says what to do when a server found its port taken. */
export function explainPortError(error: NodeJS.ErrnoException, port: number): Error {
  if (error.code !== 'EADDRINUSE') return error;
  return new UserError(`Port ${port} is in use. Choose another by adding: -- --port ${port + 10}`);
}
