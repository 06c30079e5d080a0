import { DEFAULT_SETTINGS } from '../src/core/env/settings';

/**
 * The environment of a bundler whose result serves every build: it gets its settings with its page, so none may slip
 * into it from here.
 */
export function bundlerEnvironment() {
  const noSettings = Object.keys(DEFAULT_SETTINGS).map((name) => [name, undefined]);
  return {
    ...process.env,
    ...Object.fromEntries(noSettings),
    EXPO_NO_DOTENV: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_TYPESCRIPT_SETUP: '1',
    EXPO_OFFLINE: '1',
  };
}
