import { useEffect, useRef, useState } from 'react';
import { isCancelled } from '@/core/http/client';
import { watchSession } from '@/core/http/sessionEra';
import { RunReplaced } from '@/core/store/workers';
import i18n from '@/i18n';
import { showSnackbar } from './snackbar';

/**
 * Tells a form how its save has ended. If the form was left meanwhile, only a failure is told, by a snackbar. A save
 * that was cancelled, or that ends after a logout, is not told at all.
 */
export function useOutcome() {
  const [underWay, setUnderWay] = useState(0);
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const hear = <Answer>(run: Promise<Answer>, getFailureText: (failure: unknown) => string) =>
    new Promise<Answer>((resolve, reject) => {
      const hasSessionEnded = watchSession();
      setUnderWay((count) => count + 1);
      const end = () => setUnderWay((count) => count - 1);
      run.then(
        (answer) => {
          end();
          if (isHere.current && !hasSessionEnded()) resolve(answer);
        },
        (failure: unknown) => {
          end();
          if (failure instanceof RunReplaced || isCancelled(failure) || hasSessionEnded()) return;
          if (isHere.current) reject(failure);
          else showSnackbar(i18n.t(getFailureText(failure)), { color: 'danger', duration: 'long' });
        },
      );
    });

  return { isSending: underWay > 0, hear };
}
