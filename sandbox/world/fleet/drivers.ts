/*
 * Works out who drives a vehicle from the vehicle's own key, so no list of drivers has to be kept.
 * Seats count from zero up to the vehicle's driver count, and each one yields a person with a name
 * usual in the owner's region. The day on which a moment falls picks the seat, so days pass
 * through the drivers in rotation.
 */
import type { RegionId } from '../regions';
import { dayAt } from './calendar';
import { draw, drawFrom } from './draw';
import { remainder } from './remainder';
import type { Vehicle } from './vehicles';

export interface Driver {
  id: string;
  name: string;
  phone: string[];
  /** Badge number. */
  ext_driver_id: string;
  account_id: string;
}

const NAMES: Record<RegionId, { first: string[]; last: string[]; phone: string }> = {
  in: {
    first: [
      'Ramesh',
      'Suresh',
      'Ganesh',
      'Salim',
      'Balbir',
      'Santosh',
      'Vijay',
      'Anita',
      'Prakash',
      'Yusuf',
      'Dinesh',
    ],
    last: [
      'Jadhav',
      'Shinde',
      'Yadav',
      'Khan',
      'Singh',
      'More',
      'Gaikwad',
      'Kamble',
      'Chavan',
      'Thorat',
      'Mane',
    ],
    phone: '98600',
  },
  us: {
    first: ['Carlos', 'Dwayne', 'Earl', 'Tanya', 'Hector', 'Wade', 'Renee'],
    last: ['Baker', 'Reyes', 'Holt', 'Jennings', 'Vargas', 'Tucker', 'Boyd'],
    phone: '21455',
  },
  eu: {
    first: ['Marek', 'Stefan', 'Ilona', 'Tobias', 'Emre', 'Piotr', 'Sabine'],
    last: ['Huber', 'Nowak', 'Lang', 'Yilmaz', 'Berger', 'Kovac', 'Roth'],
    phone: '74002',
  },
};

/**
 * The seat goes into each draw, which sets the drivers of one vehicle apart. Ids count from one:
 * seat 0 of vehicle v7 is v7d1.
 */
export function driverOf({ id, key, owner }: Vehicle, seat: number): Driver {
  const { first, last, phone } = NAMES[owner.region];
  // Zeros in front keep five digits: a draw of 0.00042 gives 42, so the badge is B00042 and the
  // phone number ends in 00042.
  const digits = String(Math.floor(draw(key, 'badge', seat) * 100_000)).padStart(5, '0');
  return {
    id: `${id}d${seat + 1}`,
    name: `${drawFrom(first, key, 'first name', seat)} ${drawFrom(last, key, 'last name', seat)}`,
    phone: [phone + digits],
    ext_driver_id: `B${digits}`,
    account_id: owner.id,
  };
}

/** Those who drove a vehicle's trips. Who is assigned to it now is in the region's register. */
export const driversOf = (vehicle: Vehicle): Driver[] =>
  Array.from({ length: vehicle.driverCount }, (_, seat) => driverOf(vehicle, seat));

/** A vehicle's drivers take its days in turn. */
export const driverAt = (vehicle: Vehicle, time: number): Driver | undefined =>
  driversOf(vehicle)[remainder(dayAt(vehicle, time), vehicle.driverCount)];
