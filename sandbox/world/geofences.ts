import { PLACES } from './fleet/data/places';
import type { RegionId } from './regions';

export interface Geofence {
  id: string;
  tag: string;
  fence_center: { lat: number; lng: number };
  /** Metres. */
  radius: number;
  is_hub: boolean;
}

/** Towns where the sample fleets load, unload and rest. */
const HUBS: Record<RegionId, string[]> = {
  in: ['Pune', 'Mumbai', 'Nashik', 'Kolhapur', 'Solapur', 'Bhiwandi'],
  us: ['Dallas', 'Austin', 'San Antonio', 'Houston'],
  eu: ['Munich', 'Nuremberg', 'Stuttgart', 'Leipzig'],
};

export function geofencesOf(region: RegionId): Geofence[] {
  const places = new Map(Object.values(PLACES).flatMap((state) => Object.entries(state)));
  return HUBS[region].map((name, index) => {
    const place = places.get(name);
    if (!place) throw new Error(`No place ${name}`);
    const [lat, lng] = place;
    return {
      id: `${region}-fence-${index + 1}`,
      tag: `${name} hub`,
      fence_center: { lat, lng },
      radius: 1500,
      is_hub: true,
    };
  });
}
