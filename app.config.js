// Expo reads a manifest in TypeScript only by means of a compiler that runs in Node, which TypeScript 7 isn't.
const { require: requireTypeScript } = require('tsx/cjs/api');

module.exports = () => requireTypeScript('./appManifest.ts', __filename).getAppManifest();
