import { createPeople } from '../../sandbox/world/people';
import { REGION_IDS, REGIONS } from '../../sandbox/world/regions';
import { UserError } from '../../scripts/UserError';

export interface Walk {
  build: string;
  settings: Record<string, string>;
  username: string;
  /** The app picks its region by it. */
  timeZone: string;
  seed: string;
  steps: number;
  /** Each is the names of the controls that lead from the app's start to one of its corners. */
  ways: string[][];
}

/** What `npm run wander` takes; all but the steps may be lists, joined by ",". */
export type WalkOptions = Partial<Record<'user' | 'build' | 'seed' | 'steps' | 'via', string>>;

const PEOPLE = REGION_IDS.flatMap(createPeople);
const firstName = (username: string) => username.split('@')[0] ?? '';

/** Each kind of sample user once, and the fleet owner of every region. */
const EVERY_KIND = PEOPLE.filter(
  (person) =>
    person.purpose === 'fleet owner' || person === PEOPLE.find(({ purpose }) => purpose === person.purpose),
).map(({ record }) => record.username);

/** The other builds are walked by those whom they are made for. */
const BUILDS: Record<string, { settings: Walk['settings']; users: string[] } | undefined> = {
  operator: { settings: {}, users: EVERY_KIND },
  ortex: {
    settings: { THIRD_PARTY: 'ortex' },
    users: ['meera', 'divya', 'sanjay', 'imran', 'karan', 'sunita'],
  },
  zelt: { settings: { THIRD_PARTY: 'zelt' }, users: ['meera', 'nisha', 'neha'] },
  installer: { settings: { INSTALLER_VARIANT: 'brismar' }, users: ['meera', 'leela'] },
};

function findPerson(name: string) {
  const person = PEOPLE.find(({ record }) => [record.username, firstName(record.username)].includes(name));
  if (person) return person;
  throw new UserError(`The users are: ${PEOPLE.map(({ record }) => firstName(record.username)).join(', ')}`);
}

/** One walk for each build, user and seed. A user who is named without a build walks the operator's. */
export function planWalks({ user, build, seed = '1', steps = '150', via }: WalkOptions): Walk[] {
  if (!/^\d+$/.test(steps)) throw new UserError('The steps are a whole number.');
  const builds = build?.split(',') ?? (user ? ['operator'] : Object.keys(BUILDS));
  return builds.flatMap((name) => {
    const { settings, users } = BUILDS[name] ?? {};
    if (!settings || !users) throw new UserError(`The builds are: ${Object.keys(BUILDS).join(', ')}`);
    return (user?.split(',') ?? users).map(findPerson).flatMap(({ record, region }) =>
      seed.split(',').map((oneSeed) => ({
        build: name,
        settings,
        username: record.username,
        timeZone: REGIONS[region].timeZone,
        seed: oneSeed,
        steps: Number(steps),
        ways: via ? via.split(',').map((way) => way.split('>')) : [],
      })),
    );
  });
}
