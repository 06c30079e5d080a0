import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { RouteParamList } from '@/core/navigation/routeParams';

/** The installation's screens replace themselves and reset their own stack. */
export const useStackNavigation = () => useNavigation<StackNavigationProp<RouteParamList>>();
