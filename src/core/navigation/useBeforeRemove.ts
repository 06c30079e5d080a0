import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs as the screen is left for good, by whatever way. Unmounting comes later, when the next one may be open. */
export function useBeforeRemove(listener: () => void): void {
  const navigation = useNavigation();
  const leave = useEffectEvent(listener);
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);
}
