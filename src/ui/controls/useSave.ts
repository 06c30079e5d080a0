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

  // A form that is opened anew while an earlier one is under way can be filled in, but has to wait before it is sent.
  return { isSending: isBusy || isSending, isOwnUnderWay: isSending, send };
}
