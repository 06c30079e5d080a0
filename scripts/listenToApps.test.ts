/*
 * Tests the inspector over real sockets. Each test gets a fresh server on a free port, with its
 * printed lines collected in an array, and clients differ only in the origin they claim.
 */
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { stripVTControlCharacters } from 'node:util';
import { WebSocket, type WebSocketServer } from 'ws';
import { listenToApps } from './listenToApps';

let server: WebSocketServer;
let lines: string[];
const port = () => (server.address() as AddressInfo).port;
const connect = (origin: string) => new WebSocket(`ws://127.0.0.1:${port()}/inspector`, { origin });

beforeEach(async () => {
  lines = [];
  server = await listenToApps((line) => lines.push(line), 0);
});
afterEach(() => new Promise((resolve) => server.close(resolve)));

test('prints a line a report, outlives nonsense, and lets no text work the terminal', async () => {
  const app = connect('http://localhost:8080');
  await once(app, 'open');
  app.send('{');
  app.send(JSON.stringify({ type: 'request', method: 'GET', url: '/list', status: 0, duration: 12 }));
  app.send(JSON.stringify({ type: 'error', message: 'Error:\u001b[2Jgone', stack: '' }));
  app.close();
  // The reports are handled by the time the connection has closed, so the lines are complete.
  await once(app, 'close');
  // Had the escape character got through, stripping would have removed the whole sequence. The
  // `[2J` left over proves that the inspector took the character out itself.
  expect(lines.map((line) => stripVTControlCharacters(line))).toEqual([
    'The app sent a report that this inspector does not know.',
    '---    12 ms  GET  /list',
    'Uncaught Error: [2Jgone',
  ]);
});

// The host only begins with `localhost`, so comparing beginnings would not be enough.
test('refuses a foreign page', () =>
  expect(once(connect('https://localhost.example'), 'open')).rejects.toThrow('401'));

test('says so when the port is taken', () =>
  expect(listenToApps(() => {}, port())).rejects.toThrow('EADDRINUSE'));
