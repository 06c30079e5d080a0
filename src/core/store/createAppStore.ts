import { configureStore, type Middleware, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import type { AppState } from './appState';
import type { FeatureModule } from './featureModule';
import type { Worker } from './workers';

interface LoadedModule {
  module: FeatureModule;
  /** How many mounted loaders declare it; the last one to go takes it along. */
  users: number;
  retained: boolean;
  workers: ReturnType<Worker['start']>[];
}

const MODULES_CHANGED = 'store/MODULES_CHANGED';

/** A store whose reducers and workers come and go with the screens that need them. */
export function createAppStore(onError: (error: unknown) => void) {
  const loaded = new Map<string, LoadedModule>();
  let entries: LoadedModule[] = [];
  let reducers: [key: string, reducer: Reducer][] = [];

  // Every live position passes through here and through all workers: neither makes anything that it needn't.
  function reduce(state: Record<string, unknown> = {}, action: UnknownAction): AppState {
    let next =
      action.type === MODULES_CHANGED
        ? Object.fromEntries(reducers.map(([key]) => [key, state[key]]))
        : state;
    for (const [key, reducer] of reducers) {
      const slice = reducer(state[key], action);
      if (slice === state[key]) continue;
      if (next === state) next = { ...state };
      next[key] = slice;
    }
    return next;
  }

  const runWorkers: Middleware = () => (next) => (action) => {
    const result = next(action);
    for (const entry of entries) {
      for (const worker of entry.workers) worker.receive(action as UnknownAction);
    }
    return result;
  };

  const store = configureStore({
    reducer: reduce as Reducer<AppState>,
    // A browser's store inspector would show passwords and tokens.
    devTools: __DEV__,
    middleware: (getDefault) =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat(runWorkers),
  });

  const host = {
    dispatch: store.dispatch,
    getState: store.getState,
    onError,
  };

  function updateReducers() {
    entries = [...loaded.values()];
    reducers = entries.flatMap(({ module }) => Object.entries(module.reducerMap) as [string, Reducer][]);
    store.dispatch({ type: MODULES_CHANGED });
  }

  function removeUnused() {
    const unused = [...loaded.values()].filter(({ users, retained }) => users === 0 && !retained);
    if (unused.length === 0) return;
    for (const { module } of unused) module.finalActions?.forEach(store.dispatch);
    for (const { module, workers } of unused) {
      for (const worker of workers) worker.stop();
      loaded.delete(module.id);
    }
    updateReducers();
  }

  return Object.assign(store, {
    addModules(modules: readonly FeatureModule[]): void {
      const added: LoadedModule[] = [];
      for (const module of modules) {
        const known = loaded.get(module.id);
        if (known) {
          known.users += 1;
        } else {
          const entry = { module, users: 1, retained: module.retained ?? false, workers: [] };
          loaded.set(module.id, entry);
          added.push(entry);
        }
      }
      if (added.length === 0) return;
      updateReducers();
      for (const entry of added) {
        entry.workers = entry.module.workers.map((worker) => worker.start(host));
        entry.module.initialActions?.forEach(store.dispatch);
      }
    },

    /** Takes effect after the current step, so that a screen that replaces another keeps the modules they share. */
    removeModules(modules: readonly FeatureModule[]): void {
      for (const { id } of modules) {
        const entry = loaded.get(id);
        if (entry) entry.users -= 1;
      }
      queueMicrotask(removeUnused);
    },

    /** From here on every loaded module goes with its last screen, so that nothing is left for the next user. */
    endRetention(): void {
      for (const entry of loaded.values()) entry.retained = false;
      removeUnused();
    },
  });
}

export type AppStore = ReturnType<typeof createAppStore>;
