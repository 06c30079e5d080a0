const { once } = require('node:events');
const { rmSync } = require('node:fs');
const { connect, createServer } = require('node:net');
const { tmpdir } = require('node:os');
const { join } = require('node:path');

/** On these systems a socket needs no file, so none can be left behind. */
const PREFIX = { linux: '\0', win32: '\\\\.\\pipe\\' }[process.platform];

/** Ends when the holder lets go, or at once when there is none. */
function waitForHolder(address) {
  return new Promise((resolve) => {
    const connection = connect(address).on('close', resolve).resume();
    connection.on('error', ({ code }) => {
      if (code === 'ECONNREFUSED' && !PREFIX) rmSync(address, { force: true });
    });
  });
}

/**
 * Runs `work` while no other process of this machine holds the lock of that name. The lock is a listening socket: the
 * system frees it however its holder ends, which a file with a process's id can't promise.
 *
 * @template Result
 * @param {string} name
 * @param {string} note Printed when the command has to wait.
 * @param {() => Result | Promise<Result>} work
 * @returns {Promise<Result>}
 */
async function withLock(name, note, work) {
  const address = PREFIX ? `${PREFIX}marsolv-${name}` : join(tmpdir(), `marsolv-${name}`);
  const waiting = [];
  const lock = createServer((connection) => waiting.push(connection.on('error', () => {})));
  for (let tries = 0; !lock.listening; tries++) {
    await once(lock.listen(address), 'listening').catch((error) => {
      if (error.code !== 'EADDRINUSE') throw error;
      if (tries === 0) console.error(note);
      return waitForHolder(address);
    });
  }
  try {
    return await work();
  } finally {
    lock.close();
    for (const connection of waiting) connection.destroy();
  }
}

module.exports = { withLock };
