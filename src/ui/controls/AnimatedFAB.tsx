import { createContext, type ReactNode, useContext, useState } from 'react';
import { type AnimatedFABProps, AnimatedFAB as KitAnimatedFAB } from 'react-native-paper';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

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

export function AnimatedFAB({ style, ...props }: Omit<AnimatedFABProps, 'extended'>) {
  const { isExtended } = useAnimatedFAB();
  const { colors } = useAppTheme();
  const styles = useStyles();
  return <KitAnimatedFAB color={colors.white} {...props} extended={isExtended} style={[styles.fab, style]} />;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  fab: { position: 'absolute', right: 16, bottom: 16, backgroundColor: colors.primary },
}));
