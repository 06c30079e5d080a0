import { useStateAtPath } from '@/core/store/useStateAtPath';

/** Name of the innermost focused route; "" until the first change of route. */
export function useCurrentScreen(): { currentScreen: string } {
  return { currentScreen: useStateAtPath('appUtils.currentScreen') ?? '' };
}
