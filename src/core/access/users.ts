import { useCurrentAccountIdInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { ParentUserTypes } from '@/core/constants/users';
import type { UserRecord } from '@/core/records/user';

/** Parent users work across several accounts and start on the account list. */
export const isParentUser = (user: UserRecord | null | undefined): boolean =>
  ParentUserTypes.includes(user?.type ?? '');

export const useIsParentUser = (user: UserRecord | null | undefined) => ({
  isParentUser: isParentUser(user),
});

/** The operator's own staff. */
export const useIsMarsolvUser = () => useUserInConfig()?.is_marsolv_user ?? false;

export const useIsBranchManager = () => useUserInConfig()?.is_branch_manager ?? false;

/** Whether the user belongs to the account that they work in. */
export function useIsCurrentAccountUser(): boolean {
  const ownId = useUserInConfig()?.accountId;
  return useCurrentAccountIdInConfig() === ownId && Boolean(ownId);
}
