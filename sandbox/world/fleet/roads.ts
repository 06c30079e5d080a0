import { PLACES, type Point } from './data/places';
import { ROAD_ROWS, type RoadRow } from './data/roads';
import { draw } from './draw';

export interface Position {
  lat: number;
  lng: number;
  /** Degrees clockwise from north. */
  heading: number;
}

/** A piece of road so short that it is straight. */
interface Section {
  from: Point;
  to: Point;
  /** Where it begins, in kilometres from the road's beginning. */
  startKm: number;
  km: number;
  heading: number;
}

export interface Road {
  name: string;
  kmh: number;
  sections: Section[];
  /** Kilometres from the road's beginning to each place on it. */
  places: Map<string, number>;
}

const KM_PER_DEGREE = 111.2;
const RADIANS = Math.PI / 180;
/** Pieces that a section between two places is drawn in. */
const PIECES = 16;

const positions = new Map(Object.values(PLACES).flatMap((places) => Object.entries(places)));

export function positionOf(place: string): Point {
  const position = positions.get(place);
  if (!position) throw new Error(`No such place: ${place}`);
  return position;
}

/** North and east kilometres from one point to another, good enough over the length of a road. */
function offset([lat, lng]: Point, [toLat, toLng]: Point): [north: number, east: number] {
  return [(toLat - lat) * KM_PER_DEGREE, (toLng - lng) * KM_PER_DEGREE * Math.cos(lat * RADIANS)];
}

export const kmBetween = (from: Point, to: Point): number => Math.hypot(...offset(from, to));

/** A smooth curve through b and c that comes from a and goes on to d. */
const curve = (a: number, b: number, c: number, d: number, t: number): number =>
  b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));

/** Real roads bend between the places that we know; these do too. */
function windingLine(name: string, stops: Point[]): Point[] {
  return stops.flatMap((from, section) => {
    const to = stops[section + 1];
    if (!to) return [from];
    const before = stops[section - 1] ?? from;
    const after = stops[section + 2] ?? to;
    const sway = [0.05, 0.025].map((size, wave) => (draw(0, name, section * 2 + wave) - 0.5) * 2 * size);
    return Array.from({ length: PIECES }, (_, piece): Point => {
      const t = piece / PIECES;
      const bend = sway.reduce((sum, size, wave) => sum + size * Math.sin((wave * 2 + 2) * Math.PI * t), 0);
      return [
        curve(before[0], from[0], to[0], after[0], t) + bend * (to[1] - from[1]),
        curve(before[1], from[1], to[1], after[1], t) - bend * (to[0] - from[0]),
      ];
    });
  });
}

function build(row: RoadRow): Road {
  const stops = row.through.map(positionOf);
  const line = windingLine(row.name, stops);
  const sections: Section[] = [];
  let startKm = 0;
  for (const [index, to] of line.entries()) {
    const from = line[index - 1];
    if (!from) continue;
    const [north, east] = offset(from, to);
    const km = Math.hypot(north, east);
    sections.push({ from, to, startKm, km, heading: (Math.atan2(east, north) / RADIANS + 360) % 360 });
    startKm += km;
  }
  const places = row.through.map(
    (place, index) => [place, sections[index * PIECES]?.startKm ?? startKm] as const,
  );
  return { name: row.name, kmh: row.kmh, sections, places: new Map(places) };
}

export const ROADS: readonly Road[] = ROAD_ROWS.map(build);

/** The point of a road so many kilometres from its beginning. */
export function positionAlong({ name, sections }: Road, km: number): Position {
  let low = 0;
  let high = sections.length;
  while (high - low > 1) {
    const middle = (low + high) >> 1;
    if ((sections[middle]?.startKm ?? 0) <= km) low = middle;
    else high = middle;
  }
  const section = sections[low];
  if (!section) throw new Error(`${name} leads nowhere`);
  const { from, to, startKm, heading } = section;
  const share = Math.min(1, (km - startKm) / section.km);
  return {
    lat: from[0] + (to[0] - from[0]) * share,
    lng: from[1] + (to[1] - from[1]) * share,
    heading,
  };
}

const addresses = Object.entries(PLACES).flatMap(([state, places]) =>
  Object.entries(places).map(([place, point]) => ({ name: `${place}, ${state}`, point })),
);

/** The nearest place that we know, written as an address. */
export function addressOf({ lat, lng }: Pick<Position, 'lat' | 'lng'>): string {
  let nearest = { km: Number.POSITIVE_INFINITY, name: '' };
  for (const { name, point } of addresses) {
    const km = kmBetween([lat, lng], point);
    if (km < nearest.km) nearest = { km, name };
  }
  // Our places west of Greenwich all lie in the USA.
  const distance = lng < 0 ? `${Math.round(nearest.km / 1.609)} mi` : `${Math.round(nearest.km)} km`;
  return nearest.km < 1 ? nearest.name : `${distance} from ${nearest.name}`;
}
