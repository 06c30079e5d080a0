import { useRef, useState } from 'react';

/**
 * For an action that opens something of the phone's own, such as its camera or share sheet: until that has ended, the
 * action does nothing. A second tap would open another, and the phone answers only one of them.
 */
export function usePhoneDialog() {
  const [isOpen, setOpen] = useState(false);
  // The second tap may come before the next render.
  const isPending = useRef(false);

  async function open(action: () => Promise<unknown>): Promise<void> {
    if (isPending.current) return;
    isPending.current = true;
    setOpen(true);
    await action().finally(() => {
      isPending.current = false;
      setOpen(false);
    });
  }

  return { isOpen, open };
}
