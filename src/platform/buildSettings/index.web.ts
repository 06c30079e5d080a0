import type { BuildSettings } from './types';

declare global {
  /** Written into the page by the server, so that one bundle serves every build. */
  var marsolvSettings: BuildSettings | undefined;
}

export const buildSettings: BuildSettings = globalThis.marsolvSettings ?? {};
