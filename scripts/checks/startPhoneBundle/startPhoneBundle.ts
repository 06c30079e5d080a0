import { execFile } from 'node:child_process';
import type { Platform } from './createNetworking';
import type { BuildName } from './signIn';

const LIMIT = 180_000;

/**
 * Starts a phone's bundle against made-up native code, signs in and opens the first screens; tells what went wrong.
 * The bundle is the same in every build: a phone reads the build's settings from its native manifest.
 * It has a process of its own: what the app leaves running ends with it, and an endless loop can be ended.
 */
export function startPhoneBundle(platform: Platform, build: BuildName, bundle: string): Promise<string> {
  const args = ['--require=tsx/cjs', `${__dirname}/signIn.ts`, platform, build, bundle];
  // The login chooses the region by the time zone.
  const env = { ...process.env, TZ: 'Asia/Kolkata' };
  return new Promise((resolve) => {
    execFile(
      process.execPath,
      args,
      { env, timeout: LIMIT, killSignal: 'SIGKILL' },
      (error, stdout, stderr) => {
        const hang = error?.killed ? `It was still busy after ${LIMIT / 1000} s.` : '';
        resolve(
          error ? `The ${build}'s app doesn't start on ${platform}.\n${stdout}${stderr}${hang}`.trim() : '',
        );
      },
    );
  });
}
