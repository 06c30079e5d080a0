/*
 * Runs the app for development behind one address. A front server on the chosen port answers the
 * desk page itself and passes the rest to the bundler on the next port, so 8080 goes with 8081.
 * Pages get the sandbox's settings on their way back, so the sandbox has to run before the front
 * server is made. The bundler starts last, and its end ends the whole process.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer, request as forward } from 'node:http';
import { join } from 'node:path';
import { styleText } from 'node:util';
import { DESK_PATH, deskPage, withWayToDesk } from '../sandbox/desk/deskPage';
import { withSettings } from '../sandbox/server/browserApp';
import { type Sandbox, startSandbox } from '../sandbox/startSandbox';
import { bundlerEnvironment } from './bundlerEnvironment';
import { greeting } from './greeting';
import { listenToApps } from './listenToApps';
import { namedSettings, readServeOptions, requireFreePort } from './serveOptions';
import { watchSandbox } from './watchSandbox';

/**
 * Hands everything on to the bundler, its live connections included; only the page gets its settings on the way.
 * The bundler's client looks for it at the page's own address, so the page can't come from elsewhere.
 */
function createFrontServer(bundlerPort: number, sandbox: Sandbox) {
  // Later entries win: a named setting replaces the sandbox's one of the same name.
  const settings = { ...sandbox.settings, SHOWS_CATALOGUE: 'true', ...namedSettings() };
  const server = createServer((request, response) => {
    const { method, url } = request;
    if (url?.split('?')[0] === DESK_PATH) {
      response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(deskPage(sandbox));
      return;
    }
    // Without this header the bundler answers uncompressed; the page is read and changed as text
    // below, which compressed bytes would not allow.
    const { 'accept-encoding': _, ...headers } = request.headers;
    const passedOn = forward({ port: bundlerPort, method, path: url, headers }, async (answer) => {
      const { statusCode = 502, headers } = answer;
      if (!headers['content-type']?.startsWith('text/html')) {
        answer.pipe(response.writeHead(statusCode, headers));
        return;
      }
      const html = Buffer.concat(await answer.toArray()).toString();
      // The bundler's own headers are dropped here, as its content length would no longer fit the
      // changed page.
      response.writeHead(statusCode, { 'content-type': 'text/html; charset=utf-8' });
      response.end(withWayToDesk(withSettings(html, settings)));
    });
    passedOn.on('error', () => {
      response.writeHead(502).end('The bundler is not ready yet: reload in a moment.');
    });
    request.pipe(passedOn);
  });

  server.on('upgrade', ({ headers, url }, socket, head) => {
    const passedOn = forward({ port: bundlerPort, path: url, headers });
    passedOn.on('upgrade', (answer, bundlerSocket, bundlerHead) => {
      const lines = Object.entries(answer.headers).map(([name, value]) => `${name}: ${value}`);
      // After an upgrade Node hands over the bare socket, so the bundler's handshake answer has to
      // be written out by hand, its headers included.
      socket.write(`HTTP/1.1 101 Switching Protocols\r\n${lines.join('\r\n')}\r\n\r\n`);
      // Both heads hold bytes that came along with the handshake. They go out before the pipes
      // start, or they would be lost.
      socket.write(bundlerHead);
      bundlerSocket.write(head);
      bundlerSocket.pipe(socket).pipe(bundlerSocket);
      for (const end of [socket, bundlerSocket]) end.on('error', () => end.destroy());
    });
    passedOn.on('error', () => socket.destroy());
    passedOn.end();
  });
  return server;
}

/** The same as `start`, with changes of the app shown at once, the app's requests printed, and the catalogue. */
export async function main(args: string[]): Promise<void> {
  const { port, ...world } = readServeOptions(args);
  const bundlerPort = port + 1;
  for (const needed of [port, bundlerPort]) await requireFreePort(needed);
  // Port 0 lets the system pick any free port; browsers reach the app through the front server's
  // port.
  const sandbox = await startSandbox({ ...world, unasked: { reminders: true, pushes: true }, port: 0 });
  const front = createFrontServer(bundlerPort, sandbox);
  await once(front.listen(port, 'localhost'), 'listening');

  // A failure here costs only the printed requests, so it is told and the start goes on.
  await listenToApps(console.log).catch(({ message }: Error) =>
    console.log(`The app's requests won't be printed here: ${message}`),
  );

  watchSandbox((file) =>
    console.log(styleText('bold', `${file} has changed: stop this command and run it again to see that.`)),
  );

  const url = `http://localhost:${port}/`;
  console.log(`\nThe components' stories are at ${url}?catalogue=stories`);
  console.log(greeting(url, sandbox.sampleUsers));
  const bundler = spawn(
    join('node_modules/.bin/expo'),
    ['start', '--localhost', '--port', String(bundlerPort)],
    {
      env: bundlerEnvironment(),
      shell: process.platform === 'win32',
      stdio: ['ignore', 'inherit', 'inherit'],
    },
  );
  // The code is null when a signal ended the bundler, which counts as a normal stop.
  bundler.on('close', (code) => process.exit(code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => bundler.kill(signal));
}
