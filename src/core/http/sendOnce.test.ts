import { setConfig } from '@/core/config/configStore';
import { loggedOutError, RequestError } from './client';
import { WAIT_LIMIT } from './limits';
import { sendOnce } from './sendOnce';

const LOST = new RequestError('Network Error');

/** A back end that keeps what it gets, and a network that may lose the way there or back. */
function start() {
  const kept: string[] = [];
  const network = { loses: '' };
  const send = sendOnce(
    async ({ name }: { name: string; note?: string }) => {
      if (network.loses === 'request') throw LOST;
      kept.push(name);
      if (network.loses) throw LOST;
      return name;
    },
    async ({ name }) => {
      if (network.loses === 'everything') throw LOST;
      return kept.find((other) => other === name);
    },
    ({ name }, accountId) => [accountId, name],
  );
  return { kept, network, send };
}

test('what was done all the same is told as done', async () => {
  const { kept, network, send } = start();
  network.loses = 'answer';
  await expect(send({ name: 'yard' })).resolves.toBe('yard');
  expect(kept).toEqual(['yard']);
});

test('a request that never arrived has failed, and goes out at the next try', async () => {
  const { kept, network, send } = start();
  network.loses = 'request';
  await expect(send({ name: 'yard' })).rejects.toBe(LOST);
  network.loses = '';
  await send({ name: 'yard' });
  expect(kept).toEqual(['yard']);
});

test('while nobody can tell, nothing is sent again', async () => {
  const { kept, network, send } = start();
  network.loses = 'everything';
  await expect(send({ name: 'yard' })).rejects.toBe(LOST);
  await expect(send({ name: 'yard' })).rejects.toBe(LOST);
  network.loses = '';
  await expect(send({ name: 'yard' })).resolves.toBe('yard');
  expect(kept).toEqual(['yard']);
});

test('of several that were lost side by side each is looked for before its next try', async () => {
  const { kept, network, send } = start();
  network.loses = 'everything';
  await Promise.allSettled([send({ name: 'yard' }), send({ name: 'depot' })]);
  network.loses = '';
  await Promise.all([send({ name: 'yard', note: 'edited since' }), send({ name: 'depot' })]);
  expect(kept).toEqual(['yard', 'depot']);
});

test('another account has nothing to look for', async () => {
  const { kept, network, send } = start();
  setConfig({ accountId: 'a' });
  network.loses = 'everything';
  await expect(send({ name: 'yard' })).rejects.toBe(LOST);
  network.loses = '';
  setConfig({ accountId: 'b' });
  await send({ name: 'yard' });
  expect(kept).toEqual(['yard', 'yard']);
});

test('a logout during the look-up is no failure to tell', async () => {
  const loggedOut = loggedOutError();
  const send = sendOnce(
    () => Promise.reject(LOST),
    () => Promise.reject(loggedOut),
  );
  await expect(send({ name: 'yard' })).rejects.toBe(loggedOut);
});

test('the same may be saved anew once the first is known to be there', async () => {
  const { kept, send } = start();
  await send({ name: 'yard' });
  await send({ name: 'yard' });
  expect(kept).toEqual(['yard', 'yard']);
});

test('a look-up that hangs keeps nobody waiting', async () => {
  jest.useFakeTimers();
  const send = sendOnce(
    () => Promise.reject(LOST),
    () => new Promise<string>(() => {}),
  );
  const outcome = expect(send({ name: 'yard' })).rejects.toBe(LOST);
  await jest.advanceTimersByTimeAsync(WAIT_LIMIT);
  await outcome;
  jest.useRealTimers();
});
