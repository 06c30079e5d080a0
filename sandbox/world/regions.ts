/** Each region is a back end of its own, with its own accounts, people and sessions. */
export const REGION_IDS = ['in', 'us', 'eu'] as const;
export type RegionId = (typeof REGION_IDS)[number];

interface Region {
  name: string;
  timeZone: string;
  /** Calling code without "+". */
  callingCode: string;
}

export const REGIONS: Record<RegionId, Region> = {
  in: { name: 'India', timeZone: 'Asia/Kolkata', callingCode: '91' },
  us: { name: 'USA', timeZone: 'America/Chicago', callingCode: '1' },
  eu: { name: 'EU', timeZone: 'Europe/Berlin', callingCode: '44' },
};
