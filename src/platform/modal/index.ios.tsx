import { useEffect, useState } from 'react';
import { Modal as NativeModal } from 'react-native';
import { noteLeavingModal } from '@/platform/phoneDialogs';
import type { ModalProps } from './types';

/** Milliseconds. An animated modal tells only at the end of its way that it shows. */
const SHOWS_WITHIN = 1000;
/** Milliseconds between hiding a refused modal and asking for it again, which must reach the phone as two updates. */
const PAUSE = 100;

/** Whether `onShow` has ever been called. Until then, its absence doesn't mean that a modal was refused. */
let hasOneTold = false;

/**
 * An iPhone refuses a modal while another one, a share sheet or a checkout stands beside it, and React Native asks only
 * once: this one asks again until it shows.
 */
export function Modal({ visible = true, isLeaving = false, onShow, ...props }: ModalProps) {
  const [isAsking, setAsking] = useState(true);
  const [isShown, setShown] = useState(false);
  if (isShown && !visible) setShown(false);

  useEffect(() => {
    if (!visible || isShown || !hasOneTold) return;
    const timer = setTimeout(() => setAsking(!isAsking), isAsking ? SHOWS_WITHIN : PAUSE);
    return () => clearTimeout(timer);
  }, [visible, isShown, isAsking]);

  const mustNote = visible && isLeaving;
  useEffect(() => (mustNote ? noteLeavingModal() : undefined), [mustNote]);

  return (
    <NativeModal
      // Without these a landscape lock ends the app.
      supportedOrientations={['portrait', 'landscape']}
      {...props}
      visible={visible && isAsking}
      onShow={(event) => {
        hasOneTold = true;
        setShown(true);
        onShow?.(event);
      }}
    />
  );
}
