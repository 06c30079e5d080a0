import { useUserInConfig } from '@/core/config/ConfigProvider';
import { getPermissionStatus } from '@/platform/permissions';
import type { PermissionName } from '@/platform/permissions/types';
import { saveUserFields } from '../api/saveUserFields';

/** Tells the back end what this phone allows the app, without asking the user for anything. */
export function usePermissionStatusSync() {
  const user = useUserInConfig();

  const setPermission = async (names: PermissionName[]) => {
    if (!user) return;
    const entries = await Promise.all(
      names.map(async (name) => [name, { status: await getPermissionStatus(name) }] as const),
    );
    const mobilePermissions = { ...user.mobilePermissions, ...Object.fromEntries(entries) };
    await saveUserFields(user, { mobilePermissions });
  };
  return { setPermission };
}
