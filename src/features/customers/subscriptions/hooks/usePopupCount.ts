import { useEffect, useState } from 'react';
import { appStorage } from '@/core/storage/appStorage';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import type { PopupCount } from '../popupLimits';

const KEYS = { lastVisible: STORAGE_KEYS.SUBSCRIPTION_LAST_VISIBLE, dayCount: STORAGE_KEYS.DAY_COUNT };

async function readNumber(key: string): Promise<number | undefined> {
  const text = await appStorage.getItem(key).catch(() => null);
  return text && Number.isFinite(Number(text)) ? Number(text) : undefined;
}

/** When and how often the popup has opened on this device: read once, then kept in step with every write. */
export function usePopupCount() {
  const [count, setCount] = useState<PopupCount>();

  useEffect(() => {
    void Promise.all([readNumber(KEYS.lastVisible), readNumber(KEYS.dayCount)]).then(
      ([lastVisible, dayCount]) => setCount({ lastVisible, dayCount }),
    );
  }, []);

  const write = (field: keyof PopupCount, value: number) => {
    setCount((held) => ({ ...held, [field]: value }));
    appStorage.setItem(KEYS[field], String(value)).catch(() => {});
  };

  return {
    ...count,
    isRead: count !== undefined,
    updateLastVisible: (time: number) => write('lastVisible', time),
    updateDayCount: (dayCount: number) => write('dayCount', dayCount),
    resetDayCount: () => write('dayCount', 0),
  };
}
