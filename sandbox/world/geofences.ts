import { accountNamed, findAccount } from './accounts';
import type { Person } from './people';
import type { RegionId } from './regions';
import { sampleGeofences, scatterGeofences, townHubs } from './sampleGeofences';

export interface Corner {
  latitude: number;
  longitude: number;
}

/** A circle by its radius in metres, or a polygon by its corners. */
export interface Shape {
  fence_center: Corner;
  radius?: number;
  points?: Corner[];
}

export interface GeofenceDraft extends Shape {
  tag?: string;
  is_hub: boolean;
  /** The portal writes a record, the app a bare text. */
  fence_tag_type?: string | { value: string; label: string };
}

export interface Geofence extends GeofenceDraft {
  id: string;
}

/** Who asks, and through which account. */
export interface Asker {
  person: Person;
  accountId?: string;
}

/** So many that its list comes in several pages. */
const CUSTOMER_SITES = new Map([[accountNamed('deccanNorth').id, 120]]);

const idOf = (region: RegionId, number: number) => `${region}-fence-${number}`;

/** Every account begins with the same ones, under the same ids. */
export const initialGeofences = (region: RegionId): Geofence[] =>
  [...townHubs(region), ...sampleGeofences(region)].map((draft, index) => ({
    id: idOf(region, index + 1),
    ...draft,
  }));

/** The geofences of one account, the oldest first. */
class AccountGeofences {
  private readonly byId = new Map<string, Geofence>();
  private made = 0;

  constructor(
    private readonly region: RegionId,
    accountId: string,
  ) {
    for (const geofence of initialGeofences(region)) this.add(geofence);
    this.scatter(CUSTOMER_SITES.get(accountId) ?? 0);
  }

  list(): Geofence[] {
    return [...this.byId.values()];
  }

  has(id: string): boolean {
    return this.byId.has(id);
  }

  add(draft: GeofenceDraft): Geofence {
    this.made += 1;
    return this.put({ id: idOf(this.region, this.made), ...draft });
  }

  /** Takes the place of the one with its id. */
  put(geofence: Geofence): Geofence {
    this.byId.set(geofence.id, geofence);
    return geofence;
  }

  remove(id: string): void {
    this.byId.delete(id);
  }

  /** Adds so many customers' sites along the roads. */
  scatter(count: number): void {
    for (const draft of scatterGeofences(this.region, this.made, count)) this.add(draft);
  }
}

/** The geofences of a region's accounts. */
export class Geofences {
  private readonly byAccount = new Map<string, AccountGeofences>();

  constructor(private readonly region: RegionId) {}

  /** Whoever names no account means their own. */
  of({ person, accountId = '' }: Asker): AccountGeofences {
    const id = findAccount(accountId)?.id ?? person.record.accountId;
    const geofences = this.byAccount.get(id) ?? new AccountGeofences(this.region, id);
    this.byAccount.set(id, geofences);
    return geofences;
  }
}
