import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isE2eTestRun } from '@/core/env/variants';

/** Runs `progress` between 0 (away) and 1 (there); `isPresent` stays true until something has left. */
export function useTransition(isVisible: boolean, duration: number) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isPresent, setIsPresent] = useState(isVisible);
  if (isVisible && !isPresent) setIsPresent(true);

  useEffect(() => {
    const transition = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: isE2eTestRun ? 0 : duration,
      useNativeDriver: true,
    });
    // Also when it is cut short, as by an iPhone that refuses the modal around it.
    transition.start(() => {
      if (!isVisible) setIsPresent(false);
    });
    return () => transition.stop();
  }, [progress, isVisible, duration]);

  return { progress, isPresent };
}
