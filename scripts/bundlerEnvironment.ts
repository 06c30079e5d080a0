import { DEFAULT_SETTINGS } from '../src/core/env/settings';

/**
 * The environment of a bundler that builds for the browser. That one bundle serves every build and gets its settings
 * with its page, so none may slip into it from here.
 */
export function bundlerEnvironment(): NodeJS.ProcessEnv {
  const kept = Object.entries(process.env).filter(([name]) => !(name in DEFAULT_SETTINGS));
  return {
    ...Object.fromEntries(kept),
    EXPO_NO_DOTENV: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_TYPESCRIPT_SETUP: '1',
    EXPO_OFFLINE: '1',
  };
}
