import type { Account } from './accounts';
import { DAY, HOUR } from './fleet/calendar';
import type { Person } from './people';

export const VISIT_TYPES = ['visit', 'pt', 'dt'] as const;

/** When and where somebody checked in or out. */
export interface Stamp {
  time: number;
  place: { lat: number; lng: number };
}

/** One of the operator's staff at a customer. */
export interface Visit {
  id: string;
  accountId: string;
  visitor: Person;
  type: (typeof VISIT_TYPES)[number];
  checkin: Stamp;
  /** Absent while it goes on. */
  checkout?: Stamp;
}

const CUSTOMERS: readonly Account['type'][] = ['direct', 'indirect', 'customer_parent', 'customer_child'];

/** How long before the sandbox's start the past visits began: two a day for a week, and two long ago. */
const SAMPLE_AGES = [
  40 * DAY,
  20 * DAY,
  ...[6, 5, 4, 3, 2, 1].flatMap((days) => [days * DAY, days * DAY - 5 * HOUR]),
];

export class Visits {
  /** Oldest first. */
  readonly all: Visit[] = [];

  constructor(accounts: readonly Account[], people: readonly Person[], now: number) {
    const staff = people.filter(({ record }) => record.is_marsolv_user);
    const customers = accounts.filter(({ type, stage }) => CUSTOMERS.includes(type) && stage === 'LIVE');
    // Customers have no place of their own, so they are met near the region's workshops.
    const places = accounts.flatMap(({ location }) =>
      location ? { lat: location.lat + 0.01, lng: location.lng } : [],
    );

    const addSample = (index: number, visitor: Person | undefined, age: number, duration?: number) => {
      const [account, place] = [customers[index % customers.length], places[index % places.length]];
      if (!visitor || !account || !place) return;
      const type = VISIT_TYPES[index % VISIT_TYPES.length] ?? 'visit';
      const visit = this.begin(account.id, visitor, type, { time: now - age, place });
      if (duration) visit.checkout = { time: now - age + duration, place };
    };
    SAMPLE_AGES.forEach((age, index) => {
      addSample(index, staff[index % staff.length], age, ((3 + (index % 5)) * HOUR) / 4);
    });
    addSample(5, staff[1], HOUR);
  }

  begin(accountId: string, visitor: Person, type: Visit['type'], checkin: Stamp): Visit {
    const visit = { id: `visit-${this.all.length + 1}`, accountId, visitor, type, checkin };
    this.all.push(visit);
    return visit;
  }

  ongoingAt(accountId: string): Visit[] {
    return this.all.filter((visit) => visit.accountId === accountId && !visit.checkout);
  }
}
