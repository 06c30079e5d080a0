import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';

interface Reactions {
  onSuccess: () => void;
  onFailure: (error: unknown) => void;
}

/**
 * Starts a request whose outcome lands in a shared section of the store, and reacts once to each one that was started
 * here: never to what another screen, or an earlier visit, has asked for.
 */
export function useOwnRequest(section: 'raiseInvoice' | 'accountKyc', { onSuccess, onFailure }: Reactions) {
  const store = useStore<AppState>();
  const request = useSelector((state: AppState) => state[section]);
  const isAwaited = useRef(false);

  const react = useEffectEvent(({ loaded, error }: NonNullable<typeof request>) => {
    if (loaded) onSuccess();
    else if (error) onFailure(error);
  });

  useEffect(() => {
    // A request may have been started since this render.
    if (!isAwaited.current || !request || request.loading || store.getState()[section]?.loading) return;
    isAwaited.current = false;
    react(request);
  }, [request, section, store]);

  return {
    loading: request?.loading ?? false,
    /** Refuses while one is under way, also to a second tap that comes before the next render. */
    start(action: UnknownAction): boolean {
      if (store.getState()[section]?.loading) return false;
      isAwaited.current = true;
      store.dispatch(action);
      return true;
    },
  };
}
