import { useEffect, useState } from 'react';
import { Modal as NativeModal } from 'react-native';
import { noteLeavingModal } from '@/platform/phoneDialogs';
import type { ModalProps } from './types';

/**
 * Milliseconds, by the phone's own animation. An animated modal tells only at the end of its way that it shows, and if it
 * is hidden before, it may stay for good.
 */
const SHOWS_WITHIN = { none: 1000, fade: 3000, slide: 3000 };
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

  const showsWithin = SHOWS_WITHIN[props.animationType ?? 'none'];
  useEffect(() => {
    // A slow one may tell just after it was hidden, and is asked for once more.
    if (!visible || (isShown && isAsking) || !hasOneTold) return;
    const timer = setTimeout(() => setAsking(!isAsking), isAsking ? showsWithin : PAUSE);
    return () => clearTimeout(timer);
  }, [visible, isShown, isAsking, showsWithin]);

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
