import { useEffect, useEffectEvent, useState } from 'react';
import { onSmsMessage } from '@/platform/smsCode';

/**
 * Hands over the one-time code of the next text message. Each new `occasion` waits for one message anew, `null` for
 * none. The pattern's first group is the code; a message without one ends the wait all the same, unless
 * `ignoresOthers` is set.
 */
export function useSmsCode(
  occasion: string | number | null,
  pattern: RegExp,
  onCode: (code: string) => void,
  { ignoresOthers = false } = {},
): void {
  const [ignored, setIgnored] = useState(0);
  const read = useEffectEvent((message: string) => {
    const code = pattern.exec(message)?.[1];
    if (code) onCode(code);
    else if (ignoresOthers) setIgnored(ignored + 1);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone hands over one message for each wait
  useEffect(() => {
    if (occasion === null) return;
    const stop = onSmsMessage((message) => {
      stop();
      read(message);
    });
    return stop;
  }, [occasion, ignored]);
}
