import { loadUsers } from '@/features/shared/filters/catalogue/optionLoaders';
import { useOptionSearch } from '@/features/shared/filters/hooks/useOptionSearch';

/** Which users a picker lists. */
export interface UserScope {
  accountId?: string | null;
  isEnabled?: boolean;
  dontSendAccountId?: boolean;
  /** The operator's staff alone. */
  isMarsolvUser?: boolean;
  /** The operator's staff beside the account's own people. */
  marsolvUsers?: boolean;
}

export type UserOption = ReturnType<typeof useUserSearch>['items'][number];

/** The users that a picker finds; `firstQuery` stands in for an empty search text. */
export function useUserSearch({ accountId, ...flags }: UserScope, firstQuery = '') {
  return useOptionSearch(
    // Without the key, the loader would add the operator's staff.
    (text) => loadUsers(text.toLowerCase() || firstQuery, accountId, { marsolvUsers: undefined, ...flags }),
    JSON.stringify([accountId, flags, firstQuery]),
  );
}
