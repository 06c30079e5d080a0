// Node 16 must be able to read this file.
const { spawn, spawnSync } = require('node:child_process');
const { existsSync, renameSync, rmSync } = require('node:fs');
const { delimiter, join, resolve } = require('node:path');

const VERSION = '26';
const FOLDER = resolve(__dirname, `../.cache/node-${VERSION}`);

/** The registry has a package with Node's program for each kind of machine. */
function nameOfPackage() {
  const machine = `${process.platform === 'win32' ? 'win' : process.platform}-${process.arch}`;
  return machine === 'darwin-arm64' ? `node-bin-${machine}` : `node-${machine}`;
}

function install(name) {
  console.error(`Fetching Node ${VERSION}, because ${process.version} is too old.`);
  const unfinished = `${FOLDER}.${process.pid}`;
  const options = '--no-save --no-package-lock --no-audit --no-fund';
  const command = `npm install ${options} --prefix "${unfinished}" ${name}@${VERSION}`;
  const { status } = spawnSync(command, { shell: true, stdio: 'ignore' });
  // Another command may have finished the same meanwhile.
  if (status === 0 && !existsSync(FOLDER)) renameSync(unfinished, FOLDER);
  rmSync(unfinished, { recursive: true, force: true });
}

/** Runs a script on a newer Node, which the tools that it starts find too. False where none can be had. */
function useNewerNode(script, args) {
  const name = nameOfPackage();
  if (!existsSync(FOLDER)) install(name);
  if (!existsSync(FOLDER)) return false;
  const programs = join(FOLDER, 'node_modules', name, 'bin');
  process.env.PATH = programs + delimiter + process.env.PATH;
  const child = spawn(join(programs, 'node'), [script, ...args], { stdio: 'inherit' });
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal));
  child.on('exit', (code) => process.exit(code ?? 1));
  return true;
}

module.exports = { useNewerNode };
