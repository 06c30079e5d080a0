import { useEffect, useEffectEvent, useState } from 'react';

/** `show` takes what is known so far, as often as there is news. */
type LookUp<Value> = (show: (value: Value) => void, signal: AbortSignal) => Promise<unknown>;

interface Found<Value> {
  key: string;
  value?: Value;
  isLoading: boolean;
}

/**
 * Looks something up for as long as `key` stays, and nothing without one. Another key forgets what was found and
 * aborts the look-up, so a late answer never stands for something else. A failure leaves what has been shown.
 */
export function useLookUp<Value>(key: string | undefined, lookUp: LookUp<Value>): Omit<Found<Value>, 'key'> {
  const [found, setFound] = useState<Found<Value>>();
  const run = useEffectEvent(lookUp);

  useEffect(() => {
    if (key === undefined) return;
    const controller = new AbortController();
    let latest: Value | undefined;
    const tell = (isLoading: boolean) => {
      if (!controller.signal.aborted) setFound({ key, value: latest, isLoading });
    };
    const show = (value: Value) => {
      latest = value;
      tell(true);
    };
    const finish = () => tell(false);
    run(show, controller.signal).then(finish, finish);
    return () => controller.abort();
  }, [key]);

  return found && found.key === key ? found : { isLoading: key !== undefined };
}
