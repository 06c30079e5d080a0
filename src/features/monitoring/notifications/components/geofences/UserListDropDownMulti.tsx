import {
  type UserOption,
  type UserScope,
  useUserSearch,
} from '@/features/monitoring/notifications/hooks/useUserSearch';
import { FilterChip } from '@/features/shared/filters/components/FilterChip';
import { useTranslation } from '@/i18n';
import { ChipsMultiSelect } from '@/ui/controls/ChipsMultiSelect';
import { startCase, withOneCapital } from '@/ui/text/textCase';

interface Props extends Omit<UserScope, 'marsolvUsers'> {
  /** Ids of users to show as chosen; finding one locks the picker. */
  value: readonly string[];
  /** Locks the picker, and is what it searches for. */
  username?: string;
  disabled?: boolean;
  setSelectedUser: (users: UserOption[]) => void;
}

/** Picks several users. */
export function UserListDropDownMulti({ value, username, disabled, setSelectedUser, ...scope }: Props) {
  const { t } = useTranslation();
  const { items, loading, onSearch, onTryAgain } = useUserSearch(scope, username);
  const given = items.filter(({ id }) => value.includes(id));
  return (
    <ChipsMultiSelect
      items={items}
      value={given}
      // A search leaves the list standing until its answer is there.
      loading={loading && items.length === 0}
      onTryAgain={onTryAgain}
      disabled={given.length > 0 || Boolean(username) || disabled}
      searchable
      placeholder={withOneCapital(t('select user'))}
      searchablePlaceholder={startCase(t('search users'))}
      onSearch={onSearch}
      onChangeItem={setSelectedUser}
      Chip={FilterChip}
    />
  );
}
