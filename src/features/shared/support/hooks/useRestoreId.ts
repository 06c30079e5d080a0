import { useEffect } from 'react';
import { getConfig } from '@/core/config/configStore';
import { watchSession } from '@/core/http/sessionEra';
import { saveUserFields } from '@/features/data/users/api/saveUserFields';
import { getRestoreId, onRestoreIdGenerated } from '@/platform/supportChat';

let mountedButtons = 0;
let endSubscription: (() => void) | undefined;

/** Several buttons are on screen at once; they share one subscription, so that an id is saved once. */
function subscribe(): () => void {
  if (mountedButtons === 0)
    endSubscription = onRestoreIdGenerated(() => void saveRestoreId().catch(() => {}));
  mountedButtons += 1;
  return () => {
    mountedButtons -= 1;
    if (mountedButtons === 0) endSubscription?.();
  };
}

/** With its restore id a person finds the old conversations again on another phone. */
async function saveRestoreId() {
  const { user } = getConfig();
  if (!user || user.restoreId) return;
  const hasSessionEnded = watchSession();
  const restoreId = await getRestoreId();
  if (restoreId && !hasSessionEnded()) await saveUserFields(() => ({ restoreId }));
}

export const useRestoreId = () => useEffect(subscribe, []);
