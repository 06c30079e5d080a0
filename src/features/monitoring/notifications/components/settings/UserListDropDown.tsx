/*
 * Connects the user search to a drop-down with a search field. Typing and opening both go through
 * onSearch, whose results come back as the items, and the picked user goes to the parent.
 * Everything in the props that isn't named here is the scope of the search.
 */
import type { Ref } from 'react';
import {
  type UserOption,
  type UserScope,
  useUserSearch,
} from '@/features/monitoring/notifications/hooks/useUserSearch';
import { useTranslation } from '@/i18n';
import { SearchableSelect, type SearchableSelectRef } from '@/ui/controls/SearchableSelect';
import { startCase, withOneCapital } from '@/ui/text/textCase';

/**
 * The value only starts a search; it isn't handed to the select as its chosen item.
 */
interface Props extends UserScope {
  /** Searched for when the list opens. */
  value?: string;
  disabled?: boolean;
  /**
   * Gives the parent the handle of the select itself.
   */
  innerRef?: Ref<SearchableSelectRef>;
  setSelectedUser: (user: UserOption) => void;
}

/** Picks one user. */
export function UserListDropDown({ value = '', disabled, innerRef, setSelectedUser, ...scope }: Props) {
  const { t } = useTranslation();
  const { items, loading, onSearch, onTryAgain } = useUserSearch(scope);
  return (
    <SearchableSelect
      ref={innerRef}
      items={items}
      loading={loading}
      onTryAgain={onTryAgain}
      disabled={disabled}
      searchable
      placeholder={withOneCapital(t('select user'))}
      searchablePlaceholder={startCase(t('search users'))}
      onSearch={onSearch}
      onOpenDropdown={() => onSearch(value)}
      onChangeItem={setSelectedUser}
    />
  );
}
