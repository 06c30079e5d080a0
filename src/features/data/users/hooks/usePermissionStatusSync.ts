import { useUserInConfig } from '@/core/config/ConfigProvider';
import { watchSession } from '@/core/http/sessionEra';
import { getPermissionStatus } from '@/platform/permissions';
import type { PermissionName } from '@/platform/permissions/types';
import { saveUserFields } from '../api/saveUserFields';

/** Tells the back end what this phone allows the app, without asking the user for anything. */
export function usePermissionStatusSync() {
  const user = useUserInConfig();

  const setPermission = async (names: PermissionName[]) => {
    if (!user) return;
    const hasSessionEnded = watchSession();
    const entries = await Promise.all(
      names.map(async (name) => [name, { status: await getPermissionStatus(name) }] as const),
    );
    if (hasSessionEnded()) return;
    await saveUserFields(({ mobilePermissions }) => ({
      mobilePermissions: { ...mobilePermissions, ...Object.fromEntries(entries) },
    }));
  };
  return { setPermission };
}
