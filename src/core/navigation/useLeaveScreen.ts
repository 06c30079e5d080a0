import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';

type Navigation = NavigationProp<ParamListBase>;

/** Takes a route out of its navigator, which goes with its last one. */
function remove(navigation: Navigation, key: string): void {
  const state = navigation.getState();
  const routes = state.routes.filter((route) => route.key !== key);
  if (routes.length === state.routes.length) return;
  if (routes.length > 0) {
    const reset = CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    navigation.dispatch({ ...reset, target: state.key });
    return;
  }
  const parent = navigation.getParent<Navigation>();
  const holder = parent?.getState().routes.find(({ state: inner }) => inner?.key === state.key);
  if (parent && holder) remove(parent, holder.key);
}

/**
 * Leaves this very screen, once what was begun on it has ended: going back would close whatever a push has opened above
 * it, or the screen below when this one is on its way out already.
 */
export function useLeaveScreen(): () => void {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  return () => (navigation.isFocused() ? navigation.goBack() : remove(navigation, key));
}
