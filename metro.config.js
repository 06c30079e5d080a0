const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const { settings } = getConfig(__dirname).exp.extra;
// Crash reporting marks a bundle and its source map, to find the one by the other.
const config = settings.SENTRY_DSN
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname);

// Settings end up in bundled files: a cache that doesn't know them hands one build those of another.
config.cacheVersion = JSON.stringify(settings);
config.cacheStores = ({ FileStore }) => [new FileStore({ root: '.cache/metro' })];

// As React Native's own set-up has it, a module runs when something of it is first used: most of the app isn't needed to
// start it. These run at once: what the bundler itself leaves out, and packages whose exports another module renames
// (`export const isCancelled = isCancel`), for there the bundler would take in the package's CommonJS form as well.
const RUN_AT_ONCE = [
  'react',
  'react/jsx-runtime',
  'react/jsx-dev-runtime',
  'react/compiler-runtime',
  'react-native',
  '@sentry/core',
  'axios',
  'immer',
];
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true, nonInlinedRequires: RUN_AT_ONCE },
});

module.exports = config;
