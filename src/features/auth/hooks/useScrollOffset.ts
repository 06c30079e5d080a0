import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/** How far a form has been scrolled, for what moves along with it. */
export function useScrollOffset() {
  const scrollY = useSharedValue(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    scrollY.set(nativeEvent.contentOffset.y);
  return { scrollY, onScroll };
}
