// Runs one of the project's commands: node scripts/run.js start
// Node 16 must be able to read this file, to hand over to a newer one.
const REQUIRED = [22, 13];

const [major, minor] = process.versions.node.split('.').map(Number);
const isTooOld = major < REQUIRED[0] || (major === REQUIRED[0] && minor < REQUIRED[1]);
const [command, ...args] = process.argv.slice(2);

function stop(error) {
  // What a person can mend is said in one line; anything else is our fault and keeps its trace.
  console.error(error.name === 'UserError' ? error.message : error);
  process.exit(1);
}

function run() {
  process.chdir(`${__dirname}/..`);
  try {
    require('./installPackages.js').installPackages();
    require('tsx/cjs');
    require(`./${command}.ts`).main(args).catch(stop);
  } catch (error) {
    stop(error);
  }
}

if (!isTooOld) {
  run();
} else if (!require('./useNewerNode.js').useNewerNode(__filename, [command, ...args])) {
  console.error(`Marsolv needs Node ${REQUIRED.join('.')} or newer; this is ${process.version}.`);
  process.exitCode = 1;
}
