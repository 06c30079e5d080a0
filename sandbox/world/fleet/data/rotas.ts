/**
 * Lays down the working days of the vehicles as rounds of tours from place to place, with the
 * hours of idling and the time of day at which work begins. Long-distance rounds are written out
 * stop by stop, while buses, quarry work and standby are built by shuttles from two places and a
 * list of counts. A round has to close on itself, because a vehicle starts over after its last
 * tour: in triangle the tours end in Mumbai, Nashik, Mumbai, Pune and Pune, and the first sets out
 * from Pune again.
 */
export interface RotaRow {
  /** The tours that a vehicle drives in turn, one a working day, each from stop to stop. Every tour starts where
   * the one before it ended, and the first where the last did. */
  tours: string[][];
  /** Hours that the engine runs at a standstill on a usual working day. */
  idleHours: number;
  /** Local hours between which the vehicles of this rota begin their day. */
  beginsBetween: [number, number];
}

/**
 * The long-distance rotas share this pair, so their vehicles may begin at any hour, whereas buses
 * begin between 1 and 4 and quarry work between 5 and 8. The annotation keeps it a pair; as a
 * plain number[] it would not fit beginsBetween. As it is one shared array, a rota that needs
 * other hours should get a pair of its own.
 */
const AROUND_THE_CLOCK: [number, number] = [0, 24];

/** A tour for each number: so many times there and back. */
const shuttles = (from: string, to: string, times: number[]): string[][] =>
  times.map((length) => [from, ...Array.from({ length }, () => [to, from]).flat()]);

/**
 * A count of n in shuttles gives 2n + 1 stops and so 2n legs: the 4 of busLine100 makes nine
 * stops, from Swargate back to Swargate. A count of 0 would leave one stop and no leg, and
 * timelineOf in day.ts throws when a tour has no leg. Standby names one place twice, so its count
 * of 2 gives four legs that lead nowhere. In day.ts the idle hours of a day are shared out among
 * its legs: 3.5 hours over the quarry's 28 legs come to 7.5 minutes each on average, over 10 legs
 * to 21.
 */
export const ROTA_ROWS = {
  mumbaiAndBack: {
    tours: [
      ['Pune', 'Khopoli', 'Mumbai', 'Panvel', 'Lonavala', 'Pune'],
      ['Pune', 'Talegaon', 'Khopoli', 'Lonavala', 'Pune'],
      ['Pune', 'Lonavala', 'Mumbai', 'Bhiwandi', 'Mumbai', 'Khalapur', 'Pune'],
      ['Pune', 'Khandala', 'Panvel', 'Kamshet', 'Pune'],
      ['Pune', 'Talegaon', 'Mumbai', 'Thane', 'Mumbai', 'Khopoli', 'Pune'],
      ['Pune', 'Wakad', 'Lonavala', 'Talegaon', 'Pune'],
      ['Pune', 'Khopoli', 'Vashi', 'Chowk', 'Pune'],
    ],
    idleHours: 1.6,
    beginsBetween: AROUND_THE_CLOCK,
  },
  kolhapur: {
    tours: [
      ['Pune', 'Shirwal', 'Satara', 'Kolhapur', 'Karad', 'Pune'],
      ['Pune', 'Surur', 'Satara', 'Shirwal', 'Pune'],
      ['Pune', 'Satara', 'Peth Naka', 'Umbraj', 'Pune'],
      ['Pune', 'Katraj', 'Karad', 'Kolhapur', 'Satara', 'Pune'],
      ['Pune', 'Shirwal', 'Karad', 'Surur', 'Pune'],
    ],
    idleHours: 1.2,
    beginsBetween: AROUND_THE_CLOCK,
  },
  triangle: {
    tours: [
      ['Pune', 'Chakan', 'Narayangaon', 'Nashik', 'Igatpuri', 'Mumbai'],
      ['Mumbai', 'Vashi', 'Talegaon', 'Pune', 'Manchar', 'Nashik'],
      ['Nashik', 'Shahapur', 'Bhiwandi', 'Mumbai'],
      ['Mumbai', 'Panvel', 'Lonavala', 'Pune', 'Chakan', 'Pune'],
      ['Pune', 'Rajgurunagar', 'Sangamner', 'Manchar', 'Pune'],
    ],
    idleHours: 1.4,
    beginsBetween: AROUND_THE_CLOCK,
  },
  solapur: {
    tours: [
      ['Pune', 'Patas', 'Indapur', 'Solapur'],
      ['Solapur', 'Tembhurni', 'Yavat', 'Pune', 'Chakan', 'Pune'],
      ['Pune', 'Yavat', 'Bhigwan', 'Patas', 'Pune'],
      ['Pune', 'Indapur', 'Solapur', 'Tembhurni'],
      ['Tembhurni', 'Bhigwan', 'Loni Kalbhor', 'Pune'],
    ],
    idleHours: 1.1,
    beginsBetween: AROUND_THE_CLOCK,
  },
  surat: {
    tours: [
      ['Mumbai', 'Vasai', 'Vapi', 'Surat'],
      ['Surat', 'Navsari', 'Valsad', 'Vapi'],
      ['Vapi', 'Surat', 'Valsad', 'Manor', 'Mumbai'],
      ['Mumbai', 'Virar', 'Vapi', 'Charoti', 'Mumbai'],
      ['Mumbai', 'Thane', 'Manor', 'Vasai', 'Mumbai'],
    ],
    idleHours: 1.5,
    beginsBetween: AROUND_THE_CLOCK,
  },
  chennai: {
    tours: [
      ['Bengaluru', 'Hosur', 'Vellore', 'Chennai'],
      ['Chennai', 'Kanchipuram', 'Vellore', 'Sriperumbudur', 'Chennai'],
      ['Chennai', 'Sriperumbudur', 'Ambur', 'Krishnagiri'],
      ['Krishnagiri', 'Vellore', 'Hosur', 'Bengaluru'],
      ['Bengaluru', 'Hosur', 'Krishnagiri', 'Electronic City', 'Bengaluru'],
    ],
    idleHours: 1.3,
    beginsBetween: AROUND_THE_CLOCK,
  },
  jaipur: {
    tours: [
      ['Delhi', 'Manesar', 'Behror', 'Jaipur'],
      ['Jaipur', 'Shahpura', 'Behror', 'Kotputli', 'Jaipur'],
      ['Jaipur', 'Kotputli', 'Gurugram', 'Delhi', 'Dharuhera'],
      ['Dharuhera', 'Shahpura', 'Manesar', 'Delhi'],
      ['Delhi', 'Gurugram', 'Dharuhera', 'Manesar', 'Delhi'],
    ],
    idleHours: 1.5,
    beginsBetween: AROUND_THE_CLOCK,
  },
  busLine100: {
    tours: shuttles('Swargate', 'Hinjawadi', [4, 3, 4, 2, 3]),
    idleHours: 1.4,
    beginsBetween: [1, 4],
  },
  busLine165: {
    tours: shuttles('Pune Station', 'Wagholi', [5, 4, 3, 5, 4]),
    idleHours: 1.5,
    beginsBetween: [1, 4],
  },
  quarry: {
    tours: shuttles('Bhavdi Quarry', 'Bhavdi Crusher', [14, 9, 12, 5, 13, 7, 11]),
    idleHours: 3.5,
    beginsBetween: [5, 8],
  },
  ringRoad: {
    tours: shuttles('Ring Road Cutting', 'Ring Road Dump', [12, 6, 10, 11, 4, 9, 7]),
    idleHours: 3,
    beginsBetween: [5, 8],
  },
  standby: {
    tours: shuttles('Chakan Power House', 'Chakan Power House', [2]),
    idleHours: 8,
    beginsBetween: [4, 10],
  },
  sanAntonio: {
    tours: [
      ['Dallas', 'Waco', 'Austin', 'San Antonio'],
      ['San Antonio', 'New Braunfels', 'Austin', 'Temple'],
      ['Temple', 'San Marcos', 'Georgetown', 'Waco', 'Dallas'],
      ['Dallas', 'Hillsboro', 'Waco', 'Waxahachie', 'Dallas'],
      ['Dallas', 'Waco', 'Georgetown', 'Temple', 'Dallas'],
    ],
    idleHours: 1.3,
    beginsBetween: AROUND_THE_CLOCK,
  },
  houston: {
    tours: [
      ['Dallas', 'Corsicana', 'Madisonville', 'Houston'],
      ['Houston', 'Conroe', 'Huntsville', 'Houston'],
      ['Houston', 'Huntsville', 'Fairfield', 'Dallas', 'Ennis'],
      ['Ennis', 'Madisonville', 'Corsicana', 'Dallas'],
      ['Dallas', 'Ennis', 'Fairfield', 'Dallas'],
    ],
    idleHours: 1.2,
    beginsBetween: AROUND_THE_CLOCK,
  },
  leipzig: {
    tours: [
      ['Munich', 'Ingolstadt', 'Nuremberg', 'Leipzig'],
      ['Leipzig', 'Triptis', 'Hof', 'Nuremberg'],
      ['Nuremberg', 'Bayreuth', 'Greding', 'Munich'],
      ['Munich', 'Holledau', 'Ingolstadt', 'Munich'],
      ['Munich', 'Ingolstadt', 'Nuremberg', 'Greding', 'Munich'],
    ],
    idleHours: 0.8,
    beginsBetween: AROUND_THE_CLOCK,
  },
  stuttgart: {
    tours: [
      ['Munich', 'Augsburg', 'Stuttgart', 'Ulm', 'Munich'],
      ['Munich', 'Günzburg', 'Ulm', 'Augsburg', 'Munich'],
      ['Munich', 'Augsburg', 'Kirchheim', 'Stuttgart'],
      ['Stuttgart', 'Merklingen', 'Munich', 'Augsburg', 'Munich'],
      ['Munich', 'Ulm', 'Merklingen', 'Günzburg', 'Munich'],
    ],
    idleHours: 0.7,
    beginsBetween: AROUND_THE_CLOCK,
  },
} satisfies Record<string, RotaRow>;

/**
 * Exact names rather than any string, thanks to "satisfies" above. Only the names and shapes are
 * checked: the stops are plain strings, so neither a misspelt place nor a round that fails to
 * close is caught by the compiler. Both need a look by hand when a tour is added, removed or
 * moved.
 */
export type RotaId = keyof typeof ROTA_ROWS;
