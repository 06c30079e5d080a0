import type { Clock } from './clock';
import { DAY, dayAt } from './fleet/calendar';
import { strangerOf } from './fleet/cameraAlerts';
import { draw, drawFrom } from './fleet/draw';
import { type Driver, driverOf, driversOf } from './fleet/drivers';
import { remainder } from './fleet/remainder';
import type { Vehicle } from './fleet/vehicles';

interface Documents {
  files: { file_key: string }[];
}

/** In the form in which the back end tells a driver. */
export interface RegisteredDriver extends Driver {
  _id: string;
  age?: string | number;
  blood_group?: string;
  proofs?: { dl_licence: { number: string; expiry?: string } & Partial<Documents>; aadhar?: Documents };
  /** Further documents. */
  files?: Documents[];
  emergency_contact_details?: { number: string; relation_with_driver: string };
  verified_phone: string[];
  /** Id of the vehicle that the driver is assigned to. */
  vehicle: string | null;
  onboarding: 'pending' | 'started' | 'success' | 'failed';
  onboarding_remarks?: string;
  is_deleted?: boolean;
  __lastupdatetime: number;
}

type Details = Partial<Omit<RegisteredDriver, 'id' | '_id' | 'account_id' | 'vehicle'>>;

/** A face that a camera saw and couldn't place. */
interface Stranger extends ReturnType<typeof strangerOf> {
  __lastupdatetime: number;
  /** Whose face it has turned out to be. */
  driver_id?: string;
}

const BLOOD_GROUPS = ['a+ve', 'b+ve', 'O+', 'o+ve', 'ab+ve', 'b-ve'];
const RELATIONS = ['Brother', 'Father', 'Sister', 'Spouse'];
/** Every account with vehicles has so many drivers without one, of whom little is known yet. */
const RESERVES = 2;
const STRANGERS_PER_CAMERA = 5;

function papersOf({ id, phone, ext_driver_id }: Driver, { key }: Vehicle, now: number) {
  const expiry =
    (Math.floor(now / DAY) + 90 + Math.floor(draw(key, `expiry of ${id}`) * 3000)) * DAY + DAY / 2;
  return {
    age: 24 + Math.floor(draw(key, `age of ${id}`) * 32),
    blood_group: drawFrom(BLOOD_GROUPS, key, `blood of ${id}`),
    proofs: {
      dl_licence: { number: `DL-20${ext_driver_id.slice(1)}`, expiry: new Date(expiry).toISOString() },
    },
    emergency_contact_details: {
      number: `${phone[0]?.slice(0, 4)}9${ext_driver_id.slice(1)}`,
      relation_with_driver: drawFrom(RELATIONS, key, `relation of ${id}`),
    },
  };
}

/** The drivers of a region, whom they are assigned to, and the faces that match none. It changes no vehicle's past. */
export class DriverRegister {
  readonly strangers: Stranger[];
  private readonly byId = new Map<string, RegisteredDriver>();
  private readonly crews = new Map<string, RegisteredDriver[]>();

  constructor(
    vehicles: readonly Vehicle[],
    private readonly clock: Clock,
  ) {
    const now = clock.now();
    const enter = (driver: Driver, details: Details) =>
      this.enter(driver, { ...details, __lastupdatetime: now - DAY - this.byId.size * 60_000 });

    for (const vehicle of vehicles) {
      for (const driver of driversOf(vehicle)) {
        // Those who drive with a camera have been through the whole onboarding.
        const onboarded: Details = { onboarding: 'success', verified_phone: driver.phone };
        const details = { ...papersOf(driver, vehicle, now), ...(vehicle.hasDashCamera && onboarded) };
        this.seat(enter(driver, details), vehicle.id);
      }
    }
    for (const vehicle of new Map(vehicles.map((each) => [each.owner.id, each])).values()) {
      for (let place = 0; place < RESERVES; place += 1)
        enter(driverOf(vehicle, vehicle.driverCount + place), {});
    }
    this.strangers = vehicles
      .filter(({ hasDashCamera }) => hasDashCamera)
      .flatMap((vehicle) =>
        Array.from({ length: STRANGERS_PER_CAMERA }, (_, index) => ({
          ...strangerOf(vehicle, index + 1),
          __lastupdatetime: Math.round(now - (index + draw(vehicle.key, 'seen', index)) * DAY),
        })),
      );
  }

  private enter(driver: Driver, details: Details): RegisteredDriver {
    const record: RegisteredDriver = {
      ...driver,
      _id: driver.id,
      verified_phone: [],
      vehicle: null,
      onboarding: 'pending',
      __lastupdatetime: this.clock.now(),
      ...details,
    };
    this.byId.set(record.id, record);
    return record;
  }

  private seat(driver: RegisteredDriver, vehicleId: string | null) {
    if (driver.vehicle) {
      const others = this.crewOf(driver.vehicle).filter((member) => member !== driver);
      this.crews.set(driver.vehicle, others);
    }
    if (vehicleId) this.crews.set(vehicleId, [...this.crewOf(vehicleId), driver]);
    driver.vehicle = vehicleId;
  }

  get all(): RegisteredDriver[] {
    return [...this.byId.values()].filter(({ is_deleted }) => !is_deleted);
  }

  /** Deleted drivers too: old alerts still name them. */
  find(id: string): RegisteredDriver | undefined {
    return this.byId.get(id);
  }

  add(account_id: string, details: Details): RegisteredDriver {
    const id = `driver${this.byId.size + 1}`;
    return this.enter({ id, account_id, name: '', phone: [], ext_driver_id: '' }, details);
  }

  change(driver: RegisteredDriver, details: Details): RegisteredDriver {
    if (details.is_deleted) this.seat(driver, null);
    return Object.assign(driver, { __lastupdatetime: this.clock.now() }, details);
  }

  /** Releases the driver from the vehicle before; with null, that is all. */
  assign(driver: RegisteredDriver, vehicleId: string | null): RegisteredDriver {
    if (driver.vehicle !== vehicleId) this.seat(driver, vehicleId);
    return this.change(driver, {});
  }

  crewOf(vehicleId: string): readonly RegisteredDriver[] {
    return this.crews.get(vehicleId) ?? [];
  }

  /** What a vehicle's record tells of its drivers, who take its days in turn. */
  fieldsOf(vehicle: Vehicle, time: number) {
    const drivers = this.crewOf(vehicle.id).map(({ id }) => id);
    const active = drivers[remainder(dayAt(vehicle, time), drivers.length)];
    return { drivers, active_driver: active, detected_driver: vehicle.hasDashCamera ? active : undefined };
  }
}
