const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { settings } = getConfig(__dirname).exp.extra;

// Settings end up in bundled files: a cache that doesn't know them hands one build those of another.
config.cacheVersion = JSON.stringify(settings);
config.cacheStores = ({ FileStore }) => [new FileStore({ root: '.cache/metro' })];

module.exports = config;
