import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

/** How far a form has been scrolled, for what moves along with it. */
export function useScrollOffset() {
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.set(contentOffset.y);
  });
  return { scrollY, onScroll };
}
