import { pause } from '@/core/shared/pause';
import { appStorage } from '@/core/storage/appStorage';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';

const PLAYS_PER_PHONE = 3;
const DISTANCE = 150;
const TURNS_AFTER = 750;

/** Moves a row aside and back, the first few times on a phone, to show that it scrolls. */
export async function playScrollHint(scrollTo: (x: number) => void): Promise<void> {
  const plays = (Number(await appStorage.getItem(STORAGE_KEYS.SCROLL_COUNT)) || 0) + 1;
  if (plays > PLAYS_PER_PHONE) return;
  scrollTo(DISTANCE);
  await pause(TURNS_AFTER);
  scrollTo(0);
  await appStorage.setItem(STORAGE_KEYS.SCROLL_COUNT, String(plays));
}
