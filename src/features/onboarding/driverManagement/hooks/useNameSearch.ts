import { useEffect, useState } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';

/** What the newest search has found in the account. A search that fails leaves what was there. */
export function useNameSearch<Item>(search: (name: string, accountId: string) => Promise<Item[]>) {
  const accountId = useCurrentAccountIdInConfig() ?? '';
  const [searchText, setSearchText] = useState('');
  const [items, setItems] = useState<Item[]>([]);

  useEffect(() => {
    let isNewest = true;
    search(searchText, accountId).then(
      (found) => isNewest && setItems(found),
      () => {},
    );
    return () => {
      isNewest = false;
    };
  }, [search, searchText, accountId]);

  return { searchText, setSearchText, items };
}
