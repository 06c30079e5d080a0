import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { type AlertUser, setAlertUser } from '@/features/data/users/state/user';

/** The user whose preferences are being edited. */
export function useAlertUser() {
  const store = useStore<AppState>();
  const user = useStateAtPath('user.currentAlertUser') ?? null;

  /** Changes the copy as it is by now: during a slow save the editor may have saved more, or picked somebody else. */
  function changeUser(change: (held: AlertUser) => AlertUser): void {
    const held = store.getState().user?.currentAlertUser;
    if (held && held.id === user?.id) store.dispatch(setAlertUser(change(held)));
  }

  return { user, changeUser };
}
