import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { getConfig } from '@/core/config/configStore';
import { resetTo } from '@/core/navigation/navigation';
import { beginLeaving, forgetPerson } from '../forgetPerson';
import { logoutStart } from '../state/login';

export function useLogoutAction() {
  const dispatch = useDispatch();
  const analytics = useMixpanel();

  const onLogoutSuccess = () => {
    forgetPerson(analytics);
    resetTo('LoginScreen');
  };

  return {
    /** Signs the person out here and, unless their session has already been ended there, on the server. */
    logoutHandler(isLogoutAll = false): void {
      void beginLeaving(getConfig().user);
      dispatch(logoutStart({ isLogoutAll, onLogoutSuccess }));
    },
  };
}
