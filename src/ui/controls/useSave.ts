import type { Action } from '@reduxjs/toolkit';
import { useSyncExternalStore } from 'react';
import { useDispatch } from 'react-redux';
import type { Save } from '@/core/store/workers';
import { useOutcome } from './useOutcome';

/**
 * Sends what a person saves, and tells the outcome of that very save to the form that awaits it. Nothing is sent while
 * an earlier save is under way that has to end first.
 */
export function useSave<Sent extends Action, Answer>(worker: Save<Sent, Answer>) {
  const dispatch = useDispatch();
  const isBusy = useSyncExternalStore(worker.subscribe, worker.isBusy);
  const { isSending, hear } = useOutcome();

  const send = (sent: Sent): Promise<Answer> => {
    if (worker.isBusy()) return new Promise(() => {});
    dispatch(sent);
    const run = worker.runOf(sent);
    if (!run) throw new Error(`Nothing answers ${sent.type}`);
    return hear(run, (failure) => worker.failureText(sent, failure));
  };

  return {
    /** This form is being sent, and its fields should take no input. */
    isSending,
    /** This form or an earlier one is being sent. Until that has ended, this one can be filled in but not sent. */
    mustWait: isBusy || isSending,
    send,
  };
}
