import type { Action } from '@reduxjs/toolkit';
import { useSyncExternalStore } from 'react';
import { useDispatch } from 'react-redux';
import type { Save } from '@/core/store/workers';
import { useOutcome } from './useOutcome';

/**
 * Sends what a person saves, and tells the outcome of that very run to whoever awaits it. While one is under way that
 * another must wait for, nothing is sent.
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
    /** This form's own: holds its fields. */
    isSending,
    /** Also while an earlier form's is under way: this one can be filled in meanwhile, but not sent. */
    mustWait: isBusy || isSending,
    send,
  };
}
