import { type Account, accountNamed, accountsWithAccess, sellersOf } from '../accounts';
import { REGIONS } from '../regions';
import { type Ailment, ailmentOf } from './ailment';
import { type Circumstances, circumstancesOf } from './circumstances';
import { MODELS, type Model } from './data/models';
import { ROTA_ROWS } from './data/rotas';
import { draw, drawBetween, drawFrom } from './draw';
import { MAIN_ROSTER, OTHER_ROSTERS, type Roster, type RosterRow } from './roster';
import { buildRota, type Rota } from './rotas';
import { type Tank, tankFor } from './tanks';

export interface Vehicle extends Model, Circumstances {
  id: string;
  plate: string;
  owner: Account;
  seller: Account;
  /** A demo vehicle shows what the vehicle of this id does. */
  demoOf?: string;
  /** Ids of the accounts that see it: its owner, its dealer and those above them. */
  accountsWithAccess: string[];
  timeZone: string;
  rota: Rota;
  /** Most have none. */
  ailment?: Ailment;
  hasDashCamera: boolean;
  /** Everything that chance decides about this vehicle is drawn with it. */
  key: number;
  /** Local hour at which its day begins. */
  dayBegins: number;
  /** Which day of the week it rests on. */
  restsOn: number;
  fuelTank: Tank;
  adblueTank?: Tank;
}

const LETTERS = [...'ABCDEFGHJKLMNPRSTUVWXYZ'];

/** No two of ten thousand serials have the same digits, so that these name a vehicle in any fleet. */
function plateOf(pattern: string, key: number, serial: number): string {
  const digits = String((serial * 7919 + 1234) % 10_000).padStart(4, '0');
  return pattern
    .replace('0000', digits)
    .replace(/_/g, (_, place: number) => drawFrom(LETTERS, key, 'plate', place));
}

/** Its multiples spread evenly over the hours, so that somebody of a small fleet too is always on the road. */
const HOUR_STEP = Math.SQRT2;

interface Duty extends Pick<RosterRow, 'dashCamera'> {
  model: Model;
  rota: Rota;
}

/** No two vehicles of a model need the same: their drivers, tyres and engines differ. */
function withOwnThirst({ spec, uses }: Model, key: number): Model {
  const thirst = drawBetween([0.88, 1.12], key, 'thirst');
  return { spec, uses: { perKm: uses.perKm * thirst, perHour: uses.perHour * thirst } };
}

function vehicleOf(seed: number, roster: Roster, duty: Duty, index: number, serial: number): Vehicle {
  const { rota, dashCamera } = duty;
  const id = `${roster.prefix}${String(index + 1).padStart(4, '0')}`;
  const owner = accountNamed(roster.owner);
  const key = Math.floor(draw(seed, id) * 2 ** 32);
  const model = withOwnThirst(duty.model, key);
  const { manufacturer, tank_capacity, def_capacity } = model.spec;
  const seller = drawFrom(sellersOf(manufacturer), key, 'sold');
  const [firstHour, lastHour] = rota.beginsBetween;
  return {
    ...model,
    id,
    plate: plateOf(roster.plate, key, serial),
    owner,
    seller,
    ...circumstancesOf(model, index),
    accountsWithAccess: [...accountsWithAccess(owner), ...accountsWithAccess(seller)],
    timeZone: REGIONS[owner.region].timeZone,
    rota,
    ailment: ailmentOf(model, index),
    hasDashCamera: dashCamera ?? false,
    key,
    dayBegins: firstHour + (lastHour - firstHour) * ((index * HOUR_STEP) % 1),
    restsOn: Math.floor(draw(key, 'rests') * 7),
    fuelTank: tankFor('fuel', tank_capacity, model, rota, key),
    adblueTank: def_capacity ? tankFor('adblue', def_capacity, model, rota, key) : undefined,
  };
}

/** A stride that shares no factor with the size of a roster mixes its rows and still takes each vehicle once. */
const MIXING_STRIDE = 37;

function vehiclesOf(seed: number, roster: Roster, firstSerial: number, size?: number): Vehicle[] {
  const duties = roster.rows.flatMap(({ model, rota, count, dashCamera }) =>
    Array<Duty>(count).fill({ model: MODELS[model], rota: buildRota(ROTA_ROWS[rota]), dashCamera }),
  );
  return Array.from({ length: size ?? duties.length }, (_, index) => {
    const duty = duties[(index * MIXING_STRIDE) % duties.length];
    if (!duty) throw new Error(`The roster of ${roster.owner} is empty`);
    return vehicleOf(seed, roster, duty, index, firstSerial + index);
  });
}

/** The place in the main fleet that a demo vehicle takes. */
const DEMO_PLACE = 59;

/** With the first vehicle's key and rota it has that one's days. */
function withDemoVehicle(fleet: Vehicle[]): Vehicle[] {
  const [source] = fleet;
  return fleet.map((vehicle, index) =>
    source && index === DEMO_PLACE
      ? { ...source, id: vehicle.id, plate: vehicle.plate, demoOf: source.id }
      : vehicle,
  );
}

/** Every vehicle of the world; `size` is that of the fleet that most people look at. */
export const createVehicles = (seed: number, size: number): Vehicle[] => [
  ...withDemoVehicle(vehiclesOf(seed, MAIN_ROSTER, 0, size)),
  ...OTHER_ROSTERS.flatMap((roster, place) => vehiclesOf(seed, roster, 9900 - 100 * place)),
];
