import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { holdStill, Inert } from '@/platform/desktop';

/** A page of top tabs. Those beside the one in front take no focus, which would scroll them into view. */
export function TabPage({ children }: { children: ReactNode }) {
  return (
    <Inert ref={holdStill} when={!useIsFocused()}>
      {children}
    </Inert>
  );
}
