import { useLogoutAction } from '@/features/user/auth/hooks/useLogoutAction';
import { BarButton } from '@/ui/controls/BarButton';

export function HeaderLogoutAction() {
  const { logoutHandler } = useLogoutAction();
  return <BarButton icon="logout" label="Logout" onPress={() => logoutHandler()} />;
}
