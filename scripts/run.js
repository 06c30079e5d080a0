// Runs one of the project's commands: node scripts/run.js start
// Node 16 must be able to read this file, to hand over to a newer one.
const { accessSync, constants, mkdirSync } = require('node:fs');
const { resolve } = require('node:path');

const REQUIRED = [22, 13];
const NO_RIGHT = 'Give yourself the right to, or work in a copy of the project.';
const ADVICE = { EACCES: NO_RIGHT, EPERM: NO_RIGHT, EROFS: NO_RIGHT, ENOSPC: 'The disk is full.' };

const [major, minor] = process.versions.node.split('.').map(Number);
const isTooOld = major < REQUIRED[0] || (major === REQUIRED[0] && minor < REQUIRED[1]);
const [command, ...args] = process.argv.slice(2);

/** What a person can mend is said in one line; anything else is our fault and keeps its trace. */
function describe(error) {
  if (error.name === 'UserError') return error.message;
  const advice = error.path && ADVICE[error.code];
  return advice ? `Can't write to ${resolve(error.path)}. ${advice}` : error;
}

async function run() {
  process.chdir(`${__dirname}/..`);
  // Every command keeps something there; the tools that they start would each fail in a way of their own.
  mkdirSync('.cache', { recursive: true });
  accessSync('.cache', constants.W_OK);

  if (!isTooOld) {
    await require('./installPackages.js').installPackages();
    require('tsx/cjs');
    await require(`./${command}.ts`).main(args);
  } else if (!require('./useNewerNode.js').useNewerNode(__filename, [command, ...args])) {
    console.error(`Marsolv needs Node ${REQUIRED.join('.')} or newer; this is ${process.version}.`);
    process.exitCode = 1;
  }
}

run().catch((error) => {
  console.error(describe(error));
  process.exit(1);
});
