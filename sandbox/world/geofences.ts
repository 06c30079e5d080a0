import { positionOf } from './fleet/roads';
import type { RegionId } from './regions';

export interface Geofence {
  id: string;
  tag: string;
  fence_center: { latitude: number; longitude: number };
  /** Metres. */
  radius: number;
  is_hub: boolean;
}

/** Towns where the sample fleets load, unload and rest. */
const HUBS: Record<RegionId, string[]> = {
  in: ['Pune', 'Mumbai', 'Nashik', 'Kolhapur', 'Solapur', 'Bhiwandi', 'Swargate'],
  us: ['Dallas', 'Austin', 'San Antonio', 'Houston'],
  eu: ['Munich', 'Nuremberg', 'Stuttgart', 'Leipzig'],
};

export function geofencesOf(region: RegionId): Geofence[] {
  return HUBS[region].map((name, index) => {
    const [latitude, longitude] = positionOf(name);
    return {
      id: `${region}-fence-${index + 1}`,
      tag: `${name} hub`,
      fence_center: { latitude, longitude },
      radius: 1500,
      is_hub: true,
    };
  });
}
