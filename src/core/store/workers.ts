import type { Action, Dispatch, UnknownAction } from '@reduxjs/toolkit';
import type { AppState } from './appState';

interface WorkerHost {
  dispatch: Dispatch;
  getState: () => AppState;
  onError: (error: unknown) => void;
}

/** Answers actions for as long as its module is in the store; each start begins a set of runs of its own. */
export interface Worker {
  start(host: WorkerHost): { receive: (action: UnknownAction) => void; stop: () => void };
}

export interface Run {
  /** Does nothing once the run has been replaced or its module has left the store. */
  dispatch: Dispatch;
  getState: () => AppState;
  /** Whether that has happened. A caller who waits for this run is then not called back either. */
  isOver: () => boolean;
  /** Aborted when a newer run takes this one's place, not when the module leaves: what was sent still arrives. */
  signal: AbortSignal;
}

/** An action creator of the toolkit, or a matcher over several. */
interface Pattern<Matched extends Action> {
  match: (action: Action) => action is Matched;
}

type Handler<Matched extends Action> = (action: Matched, run: Run) => unknown;

/** Of the runs with one key the newest wins: it aborts the one before it, whose dispatches are dropped. */
export function latestPer<Matched extends Action>(
  keyOf: (action: Matched) => unknown,
  pattern: Pattern<Matched>,
  handler: Handler<Matched>,
): Worker {
  return {
    start({ dispatch, getState, onError }) {
      const running = new Map<unknown, AbortController>();
      let stopped = false;

      async function run(action: Matched, signal: AbortSignal) {
        const isOver = () => stopped || signal.aborted;
        const dispatchWhileRunning = (<Next extends Action>(next: Next) =>
          isOver() ? next : dispatch(next)) as Dispatch;
        try {
          await handler(action, { dispatch: dispatchWhileRunning, getState, isOver, signal });
        } catch (error) {
          if (!isOver()) onError(error);
        }
      }

      return {
        receive(action) {
          if (!pattern.match(action)) return;
          const key = keyOf(action);
          const controller = new AbortController();
          running.get(key)?.abort();
          running.set(key, controller);
          void run(action, controller.signal).finally(() => {
            if (running.get(key) === controller) running.delete(key);
          });
        },
        stop() {
          stopped = true;
        },
      };
    },
  };
}

/** A newer action replaces the run before it: for what is fetched and then shown in place of the old. */
export const latest = <Matched extends Action>(pattern: Pattern<Matched>, handler: Handler<Matched>) =>
  latestPer(() => 'latest', pattern, handler);

/** Every action gets its run and runs may overlap. */
export const every = <Matched extends Action>(pattern: Pattern<Matched>, handler: Handler<Matched>) =>
  latestPer((action) => action, pattern, handler);

export type Step = Pick<Run, 'dispatch' | 'getState'>;

/** For a handler that waits for nothing and answers a flood of actions: a run's signal and promise would outweigh it. */
export const atOnce = <Matched extends Action>(
  pattern: Pattern<Matched>,
  handler: (action: Matched, step: Step) => void,
): Worker => ({
  start: (host) => ({
    receive(action) {
      if (!pattern.match(action)) return;
      try {
        handler(action, host);
      } catch (error) {
        host.onError(error);
      }
    },
    stop() {},
  }),
});

/** Runs once no further action has come for a while. */
export const debounced = <Matched extends Action>(
  milliseconds: number,
  pattern: Pattern<Matched>,
  handler: Handler<Matched>,
) =>
  latest(pattern, async (action, run) => {
    await new Promise((resolve) => setTimeout(resolve, milliseconds));
    if (!run.isOver()) await handler(action, run);
  });
