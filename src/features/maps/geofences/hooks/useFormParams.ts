import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParamList } from '@/core/navigation/routeParams';

export const useFormParams = () => useRoute<RouteProp<RouteParamList, 'CreateGeofenceScreen'>>().params;
