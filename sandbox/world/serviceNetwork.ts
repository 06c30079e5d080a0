/*
 * Lists the members of a maker's service network: accounts that have the maker as their parent,
 * followed by garages generated from lists of towns. The garages exist only in these results and
 * have no account behind them. An id that belongs to no maker here and is nobody's parent gives an
 * empty list.
 */
import { type Account, type AccountName, accountNamed, listAccounts } from './accounts';
import { drawBetween, drawFrom } from './fleet/draw';
import { positionOf } from './fleet/roads';

/** What a maker's network tells of a member. */
type NetworkMember = Pick<Account, 'id' | 'display_name' | 'type' | 'contactDetails'> & {
  location?: { type: 'Point'; coordinates: [lat: number, lng: number] };
};

const HIGHWAY_TOWNS = ['Wakad', 'Talegaon', 'Lonavala', 'Khopoli', 'Vashi', 'Thane', 'Bhiwandi', 'Igatpuri'];
const INLAND_TOWNS = [
  'Katraj',
  'Bhosari',
  'Shirwal',
  'Satara',
  'Karad',
  'Kolhapur',
  'Sangamner',
  'Indapur',
  'Solapur',
];

/** Where independent garages serve a maker's vehicles. Nobody of theirs signs in. */
const GARAGES: [maker: AccountName, towns: string[]][] = [
  ['rudvalen', [...HIGHWAY_TOWNS, ...INLAND_TOWNS]],
  ['voz', INLAND_TOWNS],
  ['zelt', [...HIGHWAY_TOWNS, 'Swargate', 'Bengaluru']],
];

const TRADES = ['Motors', 'Auto Works', 'Truck Care', 'Garage'];
const CONTACTS = ['anil more', 'Shabnam Khan', 'Prakash Jadhav', 'Lata Shinde', 'Joseph Dias'];

/**
 * The index feeds the id, name, phone and position, so a town inserted mid-list changes every
 * garage after it. Indexes 0, 3, 6 and so on get two numbers in one phone string, parted by a
 * comma.
 */
function garageIn(town: string, maker: Account, index: number): NetworkMember {
  const [lat, lng] = positionOf(town);
  // Up to about 445 m north or south, so that garages don't sit on the town's own point.
  const aside = (way: string) => drawBetween([-0.004, 0.004], index, way + maker.id);
  const phone = `+91 99400 ${20_000 + index}`;
  return {
    id: `${maker.id}-garage-${index + 1}`,
    display_name: `${town} ${drawFrom(TRADES, index, maker.id)}`,
    type: 'authorised_service_center',
    location: { type: 'Point', coordinates: [lat + aside('north'), lng + aside('east')] },
    contactDetails: {
      name: drawFrom(CONTACTS, index, 'contact'),
      phone: index % 3 ? phone : `${phone}, 020 2400 ${1000 + index}`,
    },
  };
}

/** A maker's own dealers and centres, and the garages that it has authorised. */
export function networkOf(makerId: string): NetworkMember[] {
  // Accounts without a location are left out.
  const own = listAccounts()
    .filter(({ parent, location }) => parent === makerId && location)
    .map(({ id, display_name, type, contactDetails, location }) => ({
      id,
      display_name,
      type,
      contactDetails,
      location,
    }));
  const garages = GARAGES.flatMap(([name, towns]) => {
    const maker = accountNamed(name);
    return maker.id === makerId ? towns.map((town, index) => garageIn(town, maker, index)) : [];
  });
  return [...own, ...garages];
}
