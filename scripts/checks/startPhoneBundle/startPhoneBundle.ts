import { execFile } from 'node:child_process';
import type { Platform } from './createNetworking';

const LIMIT = 180_000;

/**
 * Starts a phone's bundle against made-up native code, signs in and waits for the first screen; tells what went wrong.
 * It has a process of its own: what the app leaves running ends with it, and an endless loop can be ended.
 */
export function startPhoneBundle(platform: Platform, bundle: string): Promise<string> {
  const args = ['--require=tsx/cjs', `${__dirname}/signIn.ts`, platform, bundle];
  // The login chooses the region by the time zone.
  const env = { ...process.env, TZ: 'Asia/Kolkata' };
  return new Promise((resolve) => {
    execFile(
      process.execPath,
      args,
      { env, timeout: LIMIT, killSignal: 'SIGKILL' },
      (error, stdout, stderr) => {
        const hang = error?.killed ? `It was still busy after ${LIMIT / 1000} s.` : '';
        resolve(error ? `The app doesn't start on ${platform}.\n${stdout}${stderr}${hang}`.trim() : '');
      },
    );
  });
}
