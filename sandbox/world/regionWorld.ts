import { Renewals } from '../billing/renewals';
import { Subscriptions } from '../billing/subscriptions';
import { type AccountState, createAccounts } from './accountState';
import type { Clock } from './clock';
import { Devices } from './devices';
import { DriverRegister } from './driverRegister';
import { FaultCatalogue } from './faultCatalogue';
import { DAY } from './fleet/calendar';
import type { Vehicle } from './fleet/vehicles';
import { Geofences } from './geofences';
import { Jobs } from './jobs';
import { Links } from './links';
import { Maintenance } from './maintenance';
import { NotificationPreferences } from './notificationPreferences';
import type { ObjectStore } from './objectStore';
import { OneTimeCodes } from './oneTimeCodes';
import { createPeople, type Person } from './people';
import type { RegionId } from './regions';
import { Secrets } from './secrets';
import { Sessions } from './sessions';
import { Specifications } from './specifications';
import { Visits } from './visits';

/** All that one region's back end knows. */
export class RegionWorld {
  readonly accounts: AccountState[];
  readonly people: Person[];
  readonly sessions: Sessions;
  readonly codes: OneTimeCodes;
  readonly links: Links;
  readonly jobs: Jobs;
  readonly geofences: Geofences;
  readonly devices: Devices;
  readonly visits: Visits;
  readonly maintenance: Maintenance;
  readonly drivers: DriverRegister;
  readonly subscriptions: Subscriptions;
  readonly renewals: Renewals;
  readonly specifications = new Specifications();
  readonly preferences: NotificationPreferences;
  readonly faultCatalogue = new FaultCatalogue();
  /** What people have noted on alerts, by alert id and under the names of an alert's record. */
  readonly alertMarks = new Map<string, Record<string, unknown>>();
  /** The rules that accounts have set, by account id and type of alert. */
  readonly alertRules = new Map<string, Record<string, unknown>>();
  /** Whether people are reminded of their subscriptions, and whether pushes go out as things happen. */
  readonly unasked = { reminders: false, pushes: false };
  readonly secrets: Secrets;

  constructor(
    readonly id: RegionId,
    readonly clock: Clock,
    /** The region's vehicles; what they do is read off their timelines when somebody asks. */
    readonly vehicles: readonly Vehicle[],
    seed: number,
    readonly objects: ObjectStore,
  ) {
    const secrets = new Secrets(`${seed}:${id}`);
    this.secrets = secrets;
    this.accounts = createAccounts(id);
    this.people = createPeople(id);
    this.preferences = new NotificationPreferences(this.people, clock);
    this.sessions = new Sessions(clock, secrets);
    this.codes = new OneTimeCodes(clock, secrets);
    this.links = new Links(secrets, vehicles, clock.now());
    this.geofences = new Geofences(id);
    this.devices = new Devices(vehicles);
    this.drivers = new DriverRegister(vehicles, clock);
    this.subscriptions = new Subscriptions(id, vehicles, clock);
    this.renewals = new Renewals(this);
    this.visits = new Visits(this.accounts, this.people, clock.now());
    this.maintenance = new Maintenance(clock);
    this.jobs = new Jobs(clock, secrets, objects);
    for (const { record, devices } of this.people) {
      devices.forEach((deviceType, index) => {
        const place = { ip: `203.0.113.${index + 10}`, city: 'Nashik', region: 'Maharashtra' };
        this.sessions.open(record.id, { deviceType, place }, clock.now() - (index + 1) * DAY);
      });
    }
  }

  accountById(id: string): AccountState | undefined {
    return this.accounts.find((account) => account.id === id);
  }

  personById(id: string): Person | undefined {
    return this.people.find(({ record }) => record.id === id);
  }

  /** Digits only: calling code and national number. */
  personByPhone(phone: string): Person | undefined {
    return this.people.find(
      ({ record: { phone_obj } }) => phone_obj.country_code + phone_obj.phone === phone,
    );
  }

  /** By e-mail address, or by phone number with its calling code and "+". */
  personByUsername(username: string): Person | undefined {
    if (username.startsWith('+')) return this.personByPhone(username.slice(1));
    return this.people.find(({ record }) => record.username === username);
  }
}
