import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useReturnCount } from './useReturnCount';

/** How often somebody has come to the screen: from another one, or back to the app that shows it. */
export function useVisitCount(): number {
  const returns = useReturnCount();
  const isFocused = useIsFocused();
  const [visits, setVisits] = useState({ isFocused, count: 0 });
  if (visits.isFocused !== isFocused) setVisits({ isFocused, count: visits.count + Number(isFocused) });
  return visits.count + returns;
}
