import { startOfToday } from 'date-fns';
import { useState } from 'react';
import { useIsOnline } from '@/core/shared/useIsOnline';
import { useNow } from './useNow';

const readToday = () => startOfToday().getTime();

/**
 * The first moment of the day. It changes at midnight, since an app stays open over night, but only once the app is
 * online: the new day's figures, which the change asks for, take the place of those that are shown.
 */
export function useToday(): number {
  const today = useNow(readToday);
  const isOnline = useIsOnline();
  const [shown, setShown] = useState(today);
  if (isOnline && shown !== today) setShown(today);
  return shown;
}
