import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { SessionManagmentComponent } from '../components/SessionManagmentComponent';
import { useLogoutAction } from '../hooks/useLogoutAction';
import { fetchActiveSessions, logoutActiveSession } from '../state/activeSession';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    SessionManagementScreen: undefined;
  }
}

/** Where the signed-in person is signed in. Ending this phone's own session signs out here too. */
export function SessionManagementScreen() {
  const dispatch = useDispatch();
  const sessions = useStateAtPath('activeSession.activeSessions.sessionsData') ?? [];
  const { logoutHandler } = useLogoutAction();

  useEffect(() => {
    dispatch(fetchActiveSessions());
  }, [dispatch]);

  const logOut = (sessionIds: string[]) => {
    const isOwnEnded =
      sessionIds.length === sessions.length ||
      sessions.some(({ id, is_current_session }) => is_current_session && sessionIds.includes(id));
    dispatch(logoutActiveSession(sessionIds, isOwnEnded ? () => logoutHandler(true) : undefined));
  };

  return <SessionManagmentComponent onLogOut={logOut} onTryAgain={() => dispatch(fetchActiveSessions())} />;
}
