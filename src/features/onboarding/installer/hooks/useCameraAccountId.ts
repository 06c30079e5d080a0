import { useIsParentUser } from '@/core/access/users';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';

/** The account in which the camera is looked up and attached; empty until a parent user has chosen one. */
export function useCameraAccountId() {
  const user = useUserInConfig();
  const { isParentUser } = useIsParentUser(user);
  const selectedAccountId = useStateAtPath('visionInstaller.selectedAccountId');
  return { cameraAccountId: (isParentUser ? selectedAccountId : user?.accountId) ?? '' };
}
