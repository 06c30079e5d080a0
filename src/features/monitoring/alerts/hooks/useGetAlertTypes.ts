import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParamList } from '@/core/navigation/routeParams';

const PRESETS: Readonly<Partial<Record<string, readonly string[]>>> = { health: ['overspeed', 'stoppage'] };

/** The types to which the screen's opener has limited it, if any. */
export function useGetAlertTypes() {
  const { params } = useRoute<RouteProp<RouteParamList, 'AlertsScreen'>>();
  return { alertTypes: PRESETS[params?.screenType ?? ''] };
}
