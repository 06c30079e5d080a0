import { createContext, use, useLayoutEffect, useState } from 'react';
import { Modal as NativeModal } from 'react-native';
import type { ModalProps } from './types';

/** Where a modal lies: inside another, or right above the app. */
interface Place {
  outer: Place | undefined;
}

const OuterPlace = createContext<Place | undefined>(undefined);
const shown = new Set<Place>();

const liesIn = (place: Place | undefined, other: Place): boolean =>
  place !== undefined && (place === other || liesIn(place.outer, other));

/** React Native's modal, which complains about what an iPhone would refuse: another one beside it. */
export function Modal({ visible = true, isLeaving: _, children, ...props }: ModalProps) {
  const outer = use(OuterPlace);
  const [place] = useState<Place>(() => ({ outer }));

  useLayoutEffect(() => {
    if (!visible) return;
    if (Array.from(shown).some((other) => !liesIn(place, other) && !liesIn(other, place))) {
      // biome-ignore lint/suspicious/noConsole: only so can a journey fail by it, since browsers show the modal
      console.error(
        'A modal opens beside another, where an iPhone shows it late: open it by the "onHidden" of the first.',
      );
    }
    shown.add(place);
    return () => void shown.delete(place);
  }, [visible, place]);

  return (
    <NativeModal visible={visible} {...props}>
      <OuterPlace value={place}>{children}</OuterPlace>
    </NativeModal>
  );
}
