import { useEffect, useEffectEvent, useState } from 'react';
import { WAIT_LIMIT } from '@/core/http/limits';
import type { FilterOption } from '../types';

interface Search {
  text: string;
  /** Whose options are asked for. */
  owner: string;
}

interface Outcome<Option> {
  search: Search;
  options: Option[];
  hasFailed: boolean;
}

/**
 * The properties of a `SearchableSelect` whose options the back end finds. Only the newest search counts, and another
 * `owner`, such as an account, begins with no options. A failure keeps the options; opening the sheet tries again.
 */
export function useOptionSearch<Option extends FilterOption>(
  load: (text: string) => Promise<Option[]>,
  owner = '',
) {
  const [search, setSearch] = useState<Search>({ text: '', owner });
  const [outcome, setOutcome] = useState<Outcome<Option>>();
  const find = useEffectEvent(load);
  if (search.owner !== owner) setSearch({ text: '', owner });

  useEffect(() => {
    let isNewest = true;
    const settle = (found?: Option[]) => {
      if (!isNewest) return;
      setOutcome((before) => ({
        search,
        options: found ?? (before?.search.owner === search.owner ? before.options : []),
        hasFailed: !found,
      }));
    };
    // A late answer still counts, unless it is asked for again.
    const patience = setTimeout(settle, WAIT_LIMIT);
    find(search.text)
      .then(settle, () => settle())
      .finally(() => clearTimeout(patience));
    return () => {
      isNewest = false;
      clearTimeout(patience);
    };
  }, [search]);

  const options = outcome?.search.owner === owner ? outcome.options : [];
  const loading = outcome?.search !== search;
  const onSearch = (text: string) => setSearch({ text, owner });
  const onTryAgain = !loading && outcome?.hasFailed ? () => onSearch(search.text) : undefined;
  return {
    items: options.map((option) => ({ ...option, id: option.id ?? option.label })),
    loading,
    onSearch,
    onTryAgain,
    onOpenDropdown: () => onTryAgain?.(),
    // The sheet empties its search field as it closes.
    onCloseModal: () => {
      if (search.text) onSearch('');
    },
  };
}
