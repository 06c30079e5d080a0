import { useRef, useState } from 'react';
import { WAIT_LIMIT } from '@/core/http/limits';

const NOTHING: readonly never[] = [];

/** The items of the load that was started last, however the answers arrive. A failure leaves those before it. */
export function useLatestLoad<Item>(startsLoading = false) {
  const [state, setState] = useState<{ items?: readonly Item[]; isLoading: boolean; hasFailed?: boolean }>({
    isLoading: startsLoading,
  });
  const latest = useRef(0);

  function load(getItems: () => Promise<readonly Item[]>): void {
    latest.current += 1;
    const turn = latest.current;
    const finish = (items?: readonly Item[]) => {
      if (turn === latest.current)
        setState((old) => ({ items: items ?? old.items, isLoading: false, hasFailed: !items }));
    };
    setState((old) => ({ ...old, isLoading: true }));
    // A late answer still counts, unless another load has begun.
    const patience = setTimeout(finish, WAIT_LIMIT);
    getItems()
      .then(finish, () => finish())
      .finally(() => clearTimeout(patience));
  }

  /** Also drops a load that is under way. */
  function reset(): void {
    latest.current += 1;
    setState({ isLoading: false });
  }

  return {
    items: state.items ?? NOTHING,
    isLoading: state.isLoading,
    hasLoaded: state.items !== undefined,
    hasFailed: !state.isLoading && Boolean(state.hasFailed),
    load,
    reset,
  };
}
