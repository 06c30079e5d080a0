import type { Action, Dispatch, UnknownAction } from '@reduxjs/toolkit';
import { pause } from '@/core/shared/pause';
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

interface SaveRules<Sent extends Action> {
  /** Tells a failure to a person who has left the screen meanwhile, so it names what was to be saved. */
  failureText: string | ((sent: Sent, failure: unknown) => string);
  /** While a save is under way, the next one must wait, also in a form that was opened anew. */
  oneAtATime?: boolean;
  /** Only the newest save is told, and none after one of these actions. Without it, saves run side by side and all are told. */
  endedBy?: Pattern<Action>;
}

/** A worker whose sender can wait for the very run that answers their action. */
export interface Save<Sent extends Action, Answer> extends Worker {
  /** The run that answers an action just dispatched; nothing while the worker's module isn't in the store. */
  runOf: (sent: Sent) => Promise<Answer> | undefined;
  failureText: (sent: Sent, failure: unknown) => string;
  /** Whether the next save must wait for one that is under way. */
  isBusy: () => boolean;
  subscribe: (listener: () => void) => () => void;
}

/** Thrown to the sender of a save that a newer save or an action of `endedBy` has replaced. */
export class RunReplaced extends Error {}

/**
 * A worker for what people save. Its handler dispatches the success or the failure, then returns the answer or throws:
 * so the sender hears how this very save ended. What it throws isn't reported as a crash.
 */
export function save<Sent extends Action, Answer>(
  pattern: Pattern<Sent>,
  { failureText, oneAtATime = false, endedBy }: SaveRules<Sent>,
  handler: (sent: Sent, run: Run) => Promise<Answer>,
): Save<Sent, Answer> {
  const runs = new WeakMap<Sent, Promise<Answer>>();
  const listeners = new Set<() => void>();
  let underWay = 0;
  const count = (change: 1 | -1) => {
    underWay += change;
    for (const listener of [...listeners]) listener();
  };

  function answer(sent: Sent, run: Run) {
    const replacement = new Promise<never>((_, reject) =>
      run.signal.addEventListener('abort', () => reject(new RunReplaced())),
    );
    const outcome = Promise.race([handler(sent, run), replacement]);
    runs.set(sent, outcome);
    count(1);
    const end = () => count(-1);
    return outcome.then(end, end);
  }

  const isEnding = (action: Action) => endedBy?.match(action) ?? false;
  const worker = endedBy
    ? latest(
        { match: (action): action is Action => pattern.match(action) || isEnding(action) },
        (action, run) => (pattern.match(action) ? answer(action, run) : undefined),
      )
    : every(pattern, answer);
  return {
    ...worker,
    runOf: (sent) => runs.get(sent),
    failureText: (sent, failure) =>
      typeof failureText === 'string' ? failureText : failureText(sent, failure),
    isBusy: () => oneAtATime && underWay > 0,
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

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
    await pause(milliseconds);
    if (!run.isOver()) await handler(action, run);
  });
