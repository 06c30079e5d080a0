import { loadAccounts } from '@/features/shared/filters/catalogue/optionLoaders';
import { useOptionSearch } from '@/features/shared/filters/hooks/useOptionSearch';
import type { OptionsByFilter } from '@/features/shared/filters/types';
import { useTranslation } from '@/i18n';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import { startCase } from '@/ui/text/textCase';

interface Props {
  setSelectedAccountId?: (id: string) => void;
  onChange?: (option: OptionsByFilter['accounts']) => void;
  setSelectedAccountLabel?: (label: string) => void;
}

/** Picks one of the accounts that are open to the user. The account that the app works in stays. */
export function AccountListDropDown({ setSelectedAccountId, onChange, setSelectedAccountLabel }: Props) {
  const { t } = useTranslation();
  const search = useOptionSearch((text) => loadAccounts(text.toLowerCase()));
  return (
    <SearchableSelect
      {...search}
      searchable
      placeholder={startCase(t('select account'))}
      searchablePlaceholder={startCase(t('Search Accounts'))}
      onChangeItem={(option) => {
        setSelectedAccountId?.(option.id);
        onChange?.(option);
        setSelectedAccountLabel?.(option.label);
      }}
    />
  );
}
