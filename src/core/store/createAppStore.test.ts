/*
 * Drives a store through the life of a module: it is added, its workers answer actions, and it
 * leaves with its last user. The `answers` slice records what reached the reducer and in which
 * order, and is undefined once the module is gone. Requests are promises that a test ends by hand,
 * which lets answers overlap, arrive late or come after the module has left. Removal is queued, so
 * tests wait with `settle` before they look for its effect.
 */
import { createAction, createSlice } from '@reduxjs/toolkit';
import { createAppStore } from './createAppStore';
import type { FeatureModule } from './featureModule';
import { debounced, every, latest } from './workers';

declare module './appState' {
  interface AppState {
    answers?: string[];
  }
}

const answers = createSlice({
  name: 'answers',
  initialState: [] as string[],
  reducers: { answered: (state, { payload }: { payload: string }) => [...state, payload] },
});
const { answered } = answers.actions;
const ask = createAction<string>('test/ASK');

/** Requests that end when the test says so. */
function createRequests() {
  // Resolvers by request name. A second request of the same name would replace the first one's
  // resolver, so names within a test must differ.
  const open = new Map<string, () => void>();
  return {
    send: (name: string) => new Promise<void>((resolve) => open.set(name, resolve)),
    async finish(name: string) {
      open.get(name)?.();
      await settle();
    },
  };
}

/**
 * A timer fires after the microtasks that are pending, so both a queued removal and the rest of a
 * worker's run are done by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

function setUp(changes: Partial<FeatureModule> = {}) {
  const onError = jest.fn();
  const store = createAppStore(onError);
  const module: FeatureModule = {
    id: 'test',
    reducerMap: { answers: answers.reducer },
    workers: [],
    ...changes,
  };
  return { store, module, onError, getAnswers: () => store.getState().answers };
}

test('a newer request wins even when its answer arrives first', async () => {
  const requests = createRequests();
  const signals: AbortSignal[] = [];
  const worker = latest(ask, async ({ payload }, { dispatch, signal }) => {
    signals.push(signal);
    await requests.send(payload);
    dispatch(answered(payload));
  });
  const { store, module, getAnswers } = setUp({ workers: [worker] });
  store.addModules([module]);

  store.dispatch(ask('old'));
  store.dispatch(ask('new'));
  // The old run is still open here. It goes on when its request ends, but its signal has been
  // aborted and what it dispatches no longer reaches the store.
  await requests.finish('new');
  await requests.finish('old');

  expect(getAnswers()).toEqual(['new']);
  expect(signals.map(({ aborted }) => aborted)).toEqual([true, false]);
});

test('overlapping runs all answer', async () => {
  const requests = createRequests();
  const worker = every(ask, async ({ payload }, { dispatch }) => {
    await requests.send(payload);
    dispatch(answered(payload));
  });
  const { store, module, getAnswers } = setUp({ workers: [worker] });
  store.addModules([module]);
  store.dispatch(ask('one'));
  store.dispatch(ask('two'));
  await requests.finish('two');
  await requests.finish('one');
  expect(getAnswers()).toEqual(['two', 'one']);
});

test('a search runs once the typing has stopped', () => {
  jest.useFakeTimers();
  const search = jest.fn();
  const { store, module } = setUp({ workers: [debounced(300, ask, ({ payload }) => search(payload))] });
  store.addModules([module]);
  // The texts come at 0, 200 and 400 ms, each before the 300 ms of the one before are over. Only
  // the last wait runs out, at 700 ms, within the final advance to 900.
  for (const text of ['t', 'tr', 'tru']) {
    store.dispatch(ask(text));
    jest.advanceTimersByTime(200);
  }
  jest.advanceTimersByTime(300);
  // `settle` would hang here, as its timer is a fake one too; a resolved promise gives the worker
  // its microtask.
  return Promise.resolve().then(() => {
    expect(search.mock.calls).toEqual([['tru']]);
    jest.useRealTimers();
  });
});

test('a module that left drops late answers without aborting them, and comes back with one set of workers', async () => {
  const requests = createRequests();
  const signals: AbortSignal[] = [];
  const worker = latest(ask, async ({ payload }, { dispatch, signal }) => {
    signals.push(signal);
    await requests.send(payload);
    dispatch(answered(payload));
  });
  const { store, module, getAnswers } = setUp({ workers: [worker] });

  store.addModules([module]);
  store.dispatch(ask('before'));
  store.removeModules([module]);
  await settle();
  expect(getAnswers()).toBeUndefined();

  store.addModules([module]);
  // The answer comes when the module is back and its reducer would take it, but the run belongs to
  // the stopped worker, so it is dropped.
  await requests.finish('before');
  store.dispatch(ask('after'));
  await requests.finish('after');
  expect(getAnswers()).toEqual(['after']);
  // One signal for each `ask`: had the first worker still been listening, 'after' would have made
  // a third.
  expect(signals).toHaveLength(2);
  expect(signals[0]?.aborted).toBe(false);
});

test('a screen that replaces another keeps the state they share', async () => {
  const { store, module, getAnswers } = setUp({ initialActions: [answered('first')] });
  store.addModules([module]);
  store.removeModules([module]);
  // The count of users goes 1, 0, 1 before the queued removal runs, which then finds nothing
  // unused. The initial action isn't dispatched a second time either.
  store.addModules([module]);
  await settle();
  expect(getAnswers()).toEqual(['first']);
});

// This holds the order on both ends: workers start before the initial actions go out, and stop
// only after the final ones.
test("a module's own workers hear its initial actions, and its last words are reduced", async () => {
  const heard = jest.fn();
  const { store, module } = setUp({
    workers: [every(ask, ({ payload }) => heard(payload))],
    initialActions: [ask('hello')],
    finalActions: [ask('bye')],
  });
  store.addModules([module]);
  store.removeModules([module]);
  await settle();
  expect(heard.mock.calls).toEqual([['hello'], ['bye']]);
});

test('a retained module stays until a logout, and then goes with its last screen', async () => {
  const { store, module, getAnswers } = setUp({ retained: true });
  store.addModules([module]);
  store.dispatch(answered('of this user'));
  store.removeModules([module]);
  await settle();
  expect(getAnswers()).toEqual(['of this user']);

  store.addModules([module]);
  // The end of retention removes at once what has no user. This module has one again, so it only
  // loses its `retained` mark and goes with the next removal.
  store.endRetention();
  expect(getAnswers()).toEqual(['of this user']);
  store.removeModules([module]);
  await settle();
  expect(getAnswers()).toBeUndefined();
});

test('an error in a worker is reported and the worker goes on', async () => {
  const worker = every(ask, ({ payload }, { dispatch }) => {
    if (payload === 'bad') throw new Error('oops');
    dispatch(answered(payload));
  });
  const { store, module, onError, getAnswers } = setUp({ workers: [worker] });
  store.addModules([module]);
  // 'bad' throws inside the worker; neither the dispatch nor the later 'good' may suffer from it.
  store.dispatch(ask('bad'));
  store.dispatch(ask('good'));
  await settle();
  expect(onError).toHaveBeenCalledWith(new Error('oops'));
  expect(getAnswers()).toEqual(['good']);
});
