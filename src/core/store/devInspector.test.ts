/*
 * Starts the inspector client against a fake socket and fake network globals, and reads what it
 * reports as parsed messages. Importing the module is what connects it, so `start` sets the
 * globals first and then loads the module afresh for each test. A test plays the server by calling
 * the socket's `onopen` or `onclose`. The secret in the requests, the error and the action is the
 * same word, which makes a leak easy to spot.
 */
import { configureStore } from '@reduxjs/toolkit';

jest.unmock('./devInspector');
// Loading Expo anew would replace the test's `fetch`.
jest.mock('expo-crypto', () => ({}));

/**
 * Jest moves the mock's factory above the imports and lets it refer to an outer variable only if
 * the name starts with `mock`.
 */
let mockThrow: (error: unknown) => void;
jest.mock('@/platform/inspector', () => ({
  inspectorHost: {
    device: 'browser',
    onUncaughtError: (listener: typeof mockThrow) => {
      mockThrow = listener;
    },
  },
}));

const settle = () => new Promise((resolve) => setTimeout(resolve));

/** Loads the set-up as a start of the app does, with a socket that the test opens or closes. */
async function start() {
  const sent: string[] = [];
  // The empty handlers are there to be replaced: a test calls what the client has put in their
  // place.
  const socket = { send: (message: string) => sent.push(message), onopen() {}, onclose() {} };
  const plainFetch = jest.fn(async () => ({ status: 200, json: async () => ({}) }));
  Object.assign(globalThis, {
    WebSocket: jest.fn(() => socket),
    XMLHttpRequest: class {
      status = 0;
      end = () => {};
      open() {}
      addEventListener(_: string, listener: () => void) {
        // Keeps the listener whatever event it is for, so that a test can end the request without
        // a network.
        this.end = listener;
      }
    },
    fetch: plainFetch,
  });
  // Without this, a second import would hand back the client of the test before, tied to the old
  // socket.
  jest.resetModules();
  const { devInspector } = await import('./devInspector');
  await settle();
  return { devInspector, socket, plainFetch, reports: () => sent.map((message) => JSON.parse(message)) };
}

test('requests from before the connection follow the greeting, without their secrets', async () => {
  const { socket, reports } = await start();
  await fetch('https://api.example/login?token=s3cret&acc_id=7', {
    method: 'post',
    headers: { 'Marsolv-User-Token': 's3cret' },
    body: '{"password":"s3cret"}',
  });
  // The `fetch` above was made before the socket opened, so its report had to be held back until
  // after the greeting.
  socket.onopen();
  const request = new XMLHttpRequest();
  request.open('GET', 'https://maps.example/places?input=Pune&key=s3cret');
  Reflect.get(request, 'end')();

  const duration = expect.any(Number);
  // Headers and body are left out altogether, while in the address only the secret values give
  // way: `acc_id` and `input` stay readable.
  expect(reports()).toEqual([
    { type: 'hello', name: 'Marsolv App', device: 'browser', clientId: expect.any(String) },
    {
      type: 'request',
      method: 'POST',
      url: 'https://api.example/login?token=…&acc_id=7',
      status: 200,
      duration,
    },
    {
      type: 'request',
      method: 'GET',
      url: 'https://maps.example/places?input=Pune&key=…',
      status: 0,
      duration,
    },
  ]);
});

test('an uncaught error is redacted, and followed by its line in our sources', async () => {
  const { socket, plainFetch, reports } = await start();
  socket.onopen();
  const stack = [
    { file: '/app/node_modules/library.js', lineNumber: 1, column: 1 },
    { file: '/app/src/Card.tsx', lineNumber: 12, column: 4 },
  ];
  // From here on `fetch` plays the bundler that maps positions. The library's frame comes first
  // and must be passed over for the one in `src`.
  plainFetch.mockResolvedValue({ status: 200, json: async () => ({ stack }) });
  const error = new Error('v2/user/getbytoken/s3cret failed');
  error.stack = `${error}\n  at draw (http://localhost:8080/index.bundle?platform=web:900:17)`;
  mockThrow(error);
  await settle();

  expect(plainFetch).toHaveBeenCalledWith('http://localhost:8080/symbolicate', expect.anything());
  expect(JSON.stringify(reports())).not.toContain('s3cret');
  // The greeting is cut off. The column goes from 4 to 5 on the way, while the line stays 12.
  expect(reports().slice(1)).toMatchObject([
    { type: 'error', message: 'Error: v2/user/getbytoken/… failed' },
    { type: 'source', file: '/app/src/Card.tsx', line: 12, column: 5 },
  ]);
});

test('without an inspector, requests answer and fail as ever', async () => {
  const { socket, plainFetch, reports } = await start();
  // The socket closes without ever having opened. `fetch` must still pass on both the answer and
  // the original error.
  socket.onclose();
  await expect(fetch('https://api.example/')).resolves.toMatchObject({ status: 200 });
  plainFetch.mockRejectedValue(new Error('Network request failed'));
  await expect(fetch('https://api.example/')).rejects.toThrow('Network request failed');
  expect(reports()).toEqual([]);
});

test('the next start has the same id', async () => {
  const greet = async () => {
    const { socket, reports } = await start();
    socket.onopen();
    return reports();
  };
  // Name and device are fixed, so this compares the `clientId`, which has to outlive the reloading
  // of the modules.
  expect(await greet()).toEqual(await greet());
});

test('a store that is handed over shows the types of its actions, and takes a snapshot', async () => {
  const { devInspector, socket, reports } = await start();
  socket.onopen();
  const store = configureStore({
    reducer: (state = 'first') => state,
    enhancers: (getDefault) =>
      getDefault().concat(devInspector.storeEnhancer ? [devInspector.storeEnhancer] : []),
  });
  store.dispatch({ type: 'login', password: 's3cret' });
  // Only the type is sent; the password beside it stays in the app.
  expect(reports().at(-1)).toEqual({ type: 'action', name: 'login' });
  store.dispatch({ type: 'inspector/RESTORE_STATE', state: 'snapshot' });
  // The reducer returns whatever state it has, so only the enhancer can have put the snapshot
  // there.
  expect(store.getState()).toBe('snapshot');
});
