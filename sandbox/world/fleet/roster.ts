/*
 * Holds the make-up of the fleets as plain data: who owns the vehicles, how their ids and plates
 * look, and how many of each model run on which rota. One roster stands apart as the main fleet
 * and the rest form a list, all of the same shape. The imports are types alone, so a misspelt
 * account, model or rota fails to compile and nothing is loaded at run time.
 */
import type { AccountName } from '../accounts';
import type { ModelId } from './data/models';
import type { RotaId } from './data/rotas';

/** So many vehicles of one model on one rota. */
export interface RosterRow {
  /**
   * A model may fill several rows, one for each rota it runs on.
   */
  model: ModelId;
  rota: RotaId;
  /**
   * Rows add up: the main roster's hauliers are 8 + 1 + 5 + 4 = 18 of its 60 vehicles.
   */
  count: number;
  dashCamera?: true;
}

/**
 * Keep each prefix to letters, digits and underscores, since findTrip reads the vehicle id with
 * \w+ and a hyphen there would make its trips impossible to find. Prefixes should also differ
 * between rosters, because that lookup takes the first vehicle whose id matches.
 */
export interface Roster {
  /** Account that owns the vehicles. */
  owner: AccountName;
  /** Begins the ids of the vehicles. */
  prefix: string;
  /** An underscore stands for any letter, "0000" for any number. */
  plate: string;
  /**
   * What a row says holds for its whole count, so a vehicle that differs in one point needs a row
   * of its own, as the single haulier with a dash camera does.
   */
  rows: RosterRow[];
}

/** The fleet that most people look at; it repeats itself when more vehicles are asked for. */
export const MAIN_ROSTER: Roster = {
  owner: 'sahyadri',
  prefix: 'in',
  plate: 'MH12__0000',
  rows: [
    { model: 'haulier', rota: 'mumbaiAndBack', count: 8 },
    { model: 'haulier', rota: 'mumbaiAndBack', count: 1, dashCamera: true },
    { model: 'haulier', rota: 'triangle', count: 5 },
    { model: 'haulier', rota: 'kolhapur', count: 4 },
    { model: 'tractor', rota: 'surat', count: 5 },
    { model: 'tractor', rota: 'solapur', count: 4 },
    { model: 'tractor', rota: 'chennai', count: 4 },
    { model: 'tractor', rota: 'jaipur', count: 4 },
    { model: 'cngLorry', rota: 'triangle', count: 4 },
    { model: 'lngTractor', rota: 'kolhapur', count: 3 },
    { model: 'staffBus', rota: 'busLine100', count: 4 },
    { model: 'staffBus', rota: 'busLine165', count: 4 },
    { model: 'tipper', rota: 'quarry', count: 3 },
    { model: 'mixer', rota: 'ringRoad', count: 1 },
    { model: 'excavator', rota: 'quarry', count: 3 },
    { model: 'backhoe', rota: 'ringRoad', count: 2 },
    { model: 'genset', rota: 'standby', count: 1 },
  ],
};

/**
 * Each owner appears once, with a prefix and plate pattern that no other roster uses, the main one
 * included. Sizes vary widely: several fleets have 4 vehicles, while vidarbha has 24 + 20 + 20 =
 * 64, more than the main roster's 60.
 */
export const OTHER_ROSTERS: Roster[] = [
  {
    owner: 'deccanNorth',
    prefix: 'dn',
    plate: 'DL01__0000',
    rows: [
      { model: 'tractor', rota: 'jaipur', count: 6 },
      { model: 'lngTractor', rota: 'surat', count: 2 },
    ],
  },
  {
    owner: 'deccanBuses',
    prefix: 'db',
    plate: 'MH14__0000',
    rows: [
      { model: 'cityBus', rota: 'busLine100', count: 5 },
      { model: 'cityBus', rota: 'busLine165', count: 5 },
    ],
  },
  {
    owner: 'deccanEarthworks',
    prefix: 'de',
    plate: 'MH20__0000',
    rows: [
      { model: 'excavator', rota: 'quarry', count: 4 },
      { model: 'backhoe', rota: 'ringRoad', count: 3 },
      { model: 'genset', rota: 'standby', count: 1 },
    ],
  },
  {
    owner: 'konkan',
    prefix: 'ko',
    plate: 'MH06__0000',
    rows: [
      { model: 'haulier', rota: 'mumbaiAndBack', count: 5 },
      { model: 'tractor', rota: 'surat', count: 3 },
    ],
  },
  {
    owner: 'godavari',
    prefix: 'go',
    plate: 'MH15__0000',
    rows: [{ model: 'haulier', rota: 'triangle', count: 4 }],
  },
  {
    owner: 'malwa',
    prefix: 'ma',
    plate: 'MP09__0000',
    rows: [{ model: 'tractor', rota: 'jaipur', count: 4 }],
  },
  {
    owner: 'vidarbha',
    prefix: 'vi',
    plate: 'MH31__0000',
    rows: [
      { model: 'haulier', rota: 'kolhapur', count: 24 },
      { model: 'tractor', rota: 'solapur', count: 20 },
      { model: 'tractor', rota: 'chennai', count: 20 },
    ],
  },
  {
    owner: 'urja',
    prefix: 'ur',
    plate: 'MH42__0000',
    rows: [{ model: 'genset', rota: 'standby', count: 5 }],
  },
  {
    owner: 'tapi',
    prefix: 'ta',
    plate: 'GJ05__0000',
    rows: [{ model: 'tractor', rota: 'surat', count: 6 }],
  },
  {
    owner: 'krishna',
    prefix: 'kr',
    plate: 'MH10__0000',
    rows: [
      { model: 'haulier', rota: 'kolhapur', count: 3 },
      { model: 'tractor', rota: 'solapur', count: 2 },
    ],
  },
  {
    owner: 'prairieLine',
    prefix: 'us',
    plate: 'K__0000',
    rows: [
      { model: 'usTractor', rota: 'sanAntonio', count: 7 },
      { model: 'usTractor', rota: 'houston', count: 5 },
    ],
  },
  {
    owner: 'blueMesaGas',
    prefix: 'ug',
    plate: 'T__0000',
    rows: [
      { model: 'usCngTractor', rota: 'houston', count: 5 },
      // A guest among gas trucks: its fuel must not be counted in their units.
      { model: 'usTractor', rota: 'sanAntonio', count: 1 },
    ],
  },
  {
    owner: 'nordhang',
    prefix: 'eu',
    plate: 'M__0000',
    rows: [
      { model: 'euTractor', rota: 'leipzig', count: 7 },
      { model: 'euTractor', rota: 'stuttgart', count: 5 },
    ],
  },
  {
    owner: 'lindauRegional',
    prefix: 'er',
    plate: 'LI__0000',
    rows: [{ model: 'euTractor', rota: 'stuttgart', count: 4 }],
  },
];
