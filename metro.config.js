const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { settings } = getConfig(__dirname).exp.extra;

// Settings end up in bundled files: a cache that doesn't know them hands one build those of another.
config.cacheVersion = JSON.stringify(settings);
config.cacheStores = ({ FileStore }) => [new FileStore({ root: '.cache/metro' })];

// A module runs when something of it is first used, not when it is named: most of the app isn't needed to start it.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
