import { useEffect, useEffectEvent } from 'react';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { usePermissionStatusSync } from '@/features/data/users/hooks/usePermissionStatusSync';

/** Reports what the phone allows whenever somebody signs in or their record changes. */
export function PermissionsManager(): null {
  const user = useUserInConfig();
  const { setPermission } = usePermissionStatusSync();
  const report = useEffectEvent(() => setPermission(['location', 'notifications']).catch(() => {}));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed record is what asks for a report
  useEffect(() => void report(), [user]);
  return null;
}
