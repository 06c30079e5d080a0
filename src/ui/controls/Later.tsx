import { type ReactNode, useDeferredValue } from 'react';

/**
 * First drawn in a pass of its own, before which everything more urgent goes: the cards, when the app starts. A function
 * gives the children, because naming a component loads its module.
 */
export function Later({ children }: { children: () => ReactNode }) {
  return useDeferredValue(true, false) ? children() : null;
}
