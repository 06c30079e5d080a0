import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { applyRegionMqttUrl } from '@/core/env/regions';
import type { UserRecord } from '@/core/records/user';
import { setIsSessionExpired } from '@/features/services/uiState/state/appUtils';
import { identifyUser } from '../identifyUser';
import { navigateOnLoginBasedOnUserType } from '../navigateOnLogin';
import { useDeviceInfo } from './useDeviceInfo';

/** What follows every successful login, whichever way it came about. */
export function useEnterApp() {
  const dispatch = useDispatch();
  const analytics = useMixpanel();
  const device = useDeviceInfo();
  return (user: UserRecord) => {
    dispatch(setIsSessionExpired(false));
    identifyUser(user, analytics, device);
    applyRegionMqttUrl();
    navigateOnLoginBasedOnUserType(user);
  };
}
