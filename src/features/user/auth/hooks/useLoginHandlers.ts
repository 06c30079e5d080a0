import { useDispatch } from 'react-redux';
import type { UserRecord } from '@/core/records/user';
import { resetLogoutWithTempToken } from '../state/logoutWithTempToken';
import { useEnterApp } from './useEnterApp';

/** For a login that ended other sessions first; what goes wrong with it is told by its worker. */
export function useLoginHandlers() {
  const dispatch = useDispatch();
  const enterApp = useEnterApp();
  return {
    onLoginSuccess(user: UserRecord) {
      dispatch(resetLogoutWithTempToken());
      enterApp(user);
    },
  };
}
