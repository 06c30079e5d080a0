import type { ReceivedVehicle } from '@/core/records/vehicle';
import type { AppState } from '@/core/store/appState';
import type { TrackingLink } from './api/liveTrackingUrls';

/** A vehicle that can be chosen. */
export type Entry = Pick<ReceivedVehicle, 'id' | 'tag' | 'subscription'>;

const BLOCKED: readonly unknown[] = ['overdue', 'inactive', 'suspended'];
export const FIRST_PAGE = 20;

export const isShareable = ({ subscription }: Entry) => !BLOCKED.includes(subscription?.status);

/** The lists one after the other; of two entries with one id the first stays. */
export function joinEntries(...lists: (readonly Entry[])[]): Entry[] {
  const joined = new Map<string, Entry>();
  for (const entry of lists.flat()) if (!joined.has(entry.id)) joined.set(entry.id, entry);
  return [...joined.values()];
}

/** What is offered before any search: the home list, or the beginning of the fleet map's. */
export function getVehicleSelector({ vehicle }: AppState, isFromFleet = false): Entry[] {
  if (!vehicle) return [];
  const { vehicleList, allVehicles } = vehicle;
  const ids = isFromFleet ? allVehicles.allVehicles.slice(0, FIRST_PAGE) : vehicleList.list;
  const { hashedVehicles } = isFromFleet ? allVehicles : vehicleList;
  return ids.map((id) => ({ ...hashedVehicles[id], id })).filter(isShareable);
}

export const getShareText = (links: readonly TrackingLink[]) =>
  links
    .map(({ plate = '', tracking_url }) => `${plate} ${tracking_url}`)
    .join('\n \n')
    .trim();
