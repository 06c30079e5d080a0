export interface RotaRow {
  /** The tours that a vehicle drives in turn, one a working day, each from stop to stop. Every tour starts where
   * the one before it ended, and the first where the last did. */
  tours: string[][];
  /** Hours that the engine runs at a standstill on a usual working day. */
  idleHours: number;
  /** Local hours between which the vehicles of this rota begin their day. */
  beginsBetween: [number, number];
}

const AROUND_THE_CLOCK: [number, number] = [0, 24];

const shuttle = (from: string, to: string, times: number): string[] => [
  from,
  ...Array.from({ length: times }, () => [to, from]).flat(),
];

export const ROTA_ROWS = {
  mumbaiAndBack: {
    tours: [['Pune', 'Khopoli', 'Mumbai', 'Panvel', 'Lonavala', 'Pune']],
    idleHours: 1.6,
    beginsBetween: AROUND_THE_CLOCK,
  },
  kolhapur: {
    tours: [['Pune', 'Shirwal', 'Satara', 'Kolhapur', 'Karad', 'Pune']],
    idleHours: 1.2,
    beginsBetween: AROUND_THE_CLOCK,
  },
  triangle: {
    tours: [
      ['Pune', 'Chakan', 'Narayangaon', 'Nashik', 'Igatpuri', 'Mumbai'],
      ['Mumbai', 'Vashi', 'Talegaon', 'Pune', 'Manchar', 'Nashik'],
      ['Nashik', 'Shahapur', 'Bhiwandi', 'Mumbai', 'Panvel', 'Pune'],
    ],
    idleHours: 1.4,
    beginsBetween: AROUND_THE_CLOCK,
  },
  solapur: {
    tours: [
      ['Pune', 'Patas', 'Indapur', 'Solapur'],
      ['Solapur', 'Tembhurni', 'Yavat', 'Pune'],
    ],
    idleHours: 1.1,
    beginsBetween: AROUND_THE_CLOCK,
  },
  surat: {
    tours: [
      ['Mumbai', 'Vasai', 'Vapi', 'Surat'],
      ['Surat', 'Valsad', 'Manor', 'Mumbai'],
    ],
    idleHours: 1.5,
    beginsBetween: AROUND_THE_CLOCK,
  },
  chennai: {
    tours: [
      ['Bengaluru', 'Hosur', 'Vellore', 'Chennai'],
      ['Chennai', 'Sriperumbudur', 'Krishnagiri', 'Bengaluru'],
    ],
    idleHours: 1.3,
    beginsBetween: AROUND_THE_CLOCK,
  },
  jaipur: {
    tours: [
      ['Delhi', 'Manesar', 'Behror', 'Jaipur'],
      ['Jaipur', 'Kotputli', 'Gurugram', 'Delhi'],
    ],
    idleHours: 1.5,
    beginsBetween: AROUND_THE_CLOCK,
  },
  busLine100: {
    tours: [shuttle('Swargate', 'Hinjawadi', 4)],
    idleHours: 1.4,
    beginsBetween: [1, 4],
  },
  busLine165: {
    tours: [shuttle('Pune Station', 'Wagholi', 5)],
    idleHours: 1.5,
    beginsBetween: [1, 4],
  },
  quarry: {
    tours: [shuttle('Bhavdi Quarry', 'Bhavdi Crusher', 14)],
    idleHours: 3.5,
    beginsBetween: [5, 8],
  },
  ringRoad: {
    tours: [shuttle('Ring Road Cutting', 'Ring Road Dump', 12)],
    idleHours: 3,
    beginsBetween: [5, 8],
  },
  standby: {
    tours: [shuttle('Chakan Power House', 'Chakan Power House', 2)],
    idleHours: 8,
    beginsBetween: [4, 10],
  },
  sanAntonio: {
    tours: [
      ['Dallas', 'Waco', 'Austin', 'San Antonio'],
      ['San Antonio', 'New Braunfels', 'Temple', 'Dallas'],
    ],
    idleHours: 1.3,
    beginsBetween: AROUND_THE_CLOCK,
  },
  houston: {
    tours: [
      ['Dallas', 'Corsicana', 'Madisonville', 'Houston'],
      ['Houston', 'Huntsville', 'Fairfield', 'Dallas'],
    ],
    idleHours: 1.2,
    beginsBetween: AROUND_THE_CLOCK,
  },
  leipzig: {
    tours: [
      ['Munich', 'Ingolstadt', 'Nuremberg', 'Leipzig'],
      ['Leipzig', 'Hof', 'Greding', 'Munich'],
    ],
    idleHours: 0.8,
    beginsBetween: AROUND_THE_CLOCK,
  },
  stuttgart: {
    tours: [['Munich', 'Augsburg', 'Stuttgart', 'Ulm', 'Munich']],
    idleHours: 0.7,
    beginsBetween: AROUND_THE_CLOCK,
  },
} satisfies Record<string, RotaRow>;

export type RotaId = keyof typeof ROTA_ROWS;
