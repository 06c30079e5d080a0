import { useEffect, useState } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';

/** What the newest search has found in the account. A search that fails leaves what was there. */
export function useNameSearch<Item>(search: (name: string, accountId: string) => Promise<Item[]>) {
  const accountId = useCurrentAccountIdInConfig() ?? '';
  const [searchText, setSearchText] = useState('');
  const [items, setItems] = useState<Item[]>();
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks the same again
  useEffect(() => {
    let isNewest = true;
    const settle = (found?: Item[]) => {
      if (!isNewest) return;
      setFailed(!found);
      if (found) setItems(found);
    };
    search(searchText, accountId).then(settle, () => settle());
    return () => {
      isNewest = false;
    };
  }, [search, searchText, accountId, attempt]);

  const tryAgain = () => {
    setFailed(false);
    setAttempt(attempt + 1);
  };
  return {
    searchText,
    setSearchText,
    items: items ?? [],
    /** Nothing has been found yet, nor missed. */
    loading: !items && !hasFailed,
    /** Given after a failed search only. */
    onTryAgain: hasFailed ? tryAgain : undefined,
  };
}
