import { createContext, type ReactNode, useContext, useState } from 'react';

type ScrollHandler = (event: { nativeEvent: { contentOffset: { y: number } } }) => void;

const ExtendedContext = createContext(true);
const ScrollContext = createContext<ScrollHandler | undefined>(undefined);

/** Around a list and its floating buttons, which show their labels only while the list is at its very top. */
export function AnimatedFABProvider({ children }: { children: ReactNode }) {
  const [isExtended, setExtended] = useState(true);
  const onScroll: ScrollHandler = ({ nativeEvent }) =>
    setExtended(Math.floor(nativeEvent.contentOffset.y) <= 0);
  return (
    <ScrollContext value={onScroll}>
      <ExtendedContext value={isExtended}>{children}</ExtendedContext>
    </ScrollContext>
  );
}

/** For the list, which this spares a new drawing each time the buttons change their form. */
export function useAnimatedFABScroll(): ScrollHandler {
  const onScroll = useContext(ScrollContext);
  if (!onScroll) throw new Error('useFab must be used within a FabProvider');
  return onScroll;
}

export const useAnimatedFAB = () => ({
  isExtended: useContext(ExtendedContext),
  onScroll: useAnimatedFABScroll(),
});
