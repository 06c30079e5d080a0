import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useDispatch } from 'react-redux';
import { isCancelled } from '@/core/http/client';
import { watchSession } from '@/core/http/sessionEra';
import { RunReplaced, type Save } from '@/core/store/workers';
import { showSnackbar } from './snackbar';

/**
 * Sends what a person saves, and tells the outcome of that very run to whoever awaits it. Whoever has left by then hears
 * nothing but a failure, by a snackbar. While one is under way that another must wait for, nothing is sent.
 */
export function useSave<Sent extends Action, Answer>(worker: Save<Sent, Answer>) {
  const dispatch = useDispatch();
  const isBusy = useSyncExternalStore(worker.subscribe, worker.isBusy);
  const [underWay, setUnderWay] = useState(0);
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const send = (sent: Sent) =>
    new Promise<Answer>((resolve, reject) => {
      if (worker.isBusy()) return;
      const hasSessionEnded = watchSession();
      dispatch(sent);
      const run = worker.runOf(sent);
      if (!run) throw new Error(`Nothing answers ${sent.type}`);
      setUnderWay((count) => count + 1);
      const end = () => setUnderWay((count) => count - 1);
      run.then(
        (answer) => {
          end();
          if (isHere.current && !hasSessionEnded()) resolve(answer);
        },
        (failure: unknown) => {
          end();
          // What was given up, or ended with its session, is nobody's business any more.
          if (failure instanceof RunReplaced || isCancelled(failure) || hasSessionEnded()) return;
          if (isHere.current) reject(failure);
          else showSnackbar(worker.failureText(sent, failure), { color: 'danger', duration: 'long' });
        },
      );
    });

  return { isSending: isBusy || underWay > 0, send };
}
