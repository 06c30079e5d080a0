import { useNavigationState, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { useReturnCount } from './useReturnCount';

/**
 * How often somebody has come to a vehicle's tab: from another tab or page, or back to the app that shows it. What opened
 * above the tabs and closes again, such as the details of one of the tab's rows, leads back to the tab as it was left.
 */
export function useVisitCount(isReading: boolean): number {
  const returns = useReturnCount(isReading);
  const { key } = useRoute();
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  const isShown = useShownDrawerRoute() === 'VehicleTabsNavigator' && isChosen;
  const [visits, setVisits] = useState({ isShown, count: 0 });
  if (visits.isShown !== isShown) setVisits({ isShown, count: visits.count + Number(isShown) });
  return visits.count + returns;
}
