/*
 * Makes geofence drafts for a region: circles on its hub towns, a few fixed fences around the
 * first hub, and as many customers' sites along the roads as the caller asks for. Each starts from
 * a known position, which moved shifts by metres where needed, and ends as either a circle with a
 * radius or a polygon with points. Nothing is kept between calls.
 */
import { draw, drawBetween, drawFrom } from './fleet/draw';
import { addressOf, kmBetween, positionAlong, positionOf, ROADS } from './fleet/roads';
import type { Corner, GeofenceDraft, Shape } from './geofences';
import type { RegionId } from './regions';

/** Towns where the sample fleets load, unload and rest. */
const HUBS: Record<RegionId, [string, ...string[]]> = {
  in: ['Pune', 'Mumbai', 'Nashik', 'Kolhapur', 'Solapur', 'Bhiwandi', 'Swargate'],
  us: ['Dallas', 'Austin', 'San Antonio', 'Houston'],
  eu: ['Munich', 'Nuremberg', 'Stuttgart', 'Leipzig'],
};

const METRES_PER_DEGREE = 111_200;
/** Kilometres from a region's first hub to the farthest of its roads' beginnings. */
const REACH = 1500;

/**
 * Takes metres and gives degrees. A degree of longitude gets shorter away from the equator, hence
 * the division by the cosine: at 60 degrees north, 1112 m north is 0.01 degrees but 1112 m east is
 * 0.02. Six decimals keep about 11 cm.
 */
function moved({ latitude, longitude }: Corner, north: number, east: number): Corner {
  const shrink = Math.cos((latitude * Math.PI) / 180);
  return {
    latitude: Number((latitude + north / METRES_PER_DEGREE).toFixed(6)),
    longitude: Number((longitude + east / METRES_PER_DEGREE / shrink).toFixed(6)),
  };
}

function centreOf(place: string): Corner {
  const [latitude, longitude] = positionOf(place);
  return { latitude, longitude };
}

/** Corners by their steps north and east of the middle. */
// biome-ignore format: a row a shape
const OUTLINES = {
  plot: [[-1, -1.2], [-0.8, 1.3], [1, 1], [0.9, -0.9]],
  corner: [[-1, -1], [-1, 1.4], [0.3, 1.4], [0.3, 0.3], [1.3, 0.3], [1.3, -1]],
} as const;

/**
 * The step is in metres and scales the outline: with 420, the first corner of "plot" lies 420 m
 * south and 504 m west of the middle. The last corner doesn't repeat the first.
 */
const polygon = (fence_center: Corner, outline: keyof typeof OUTLINES, step: number): Shape => ({
  fence_center,
  points: OUTLINES[outline].map(([north, east]) => moved(fence_center, north * step, east * step)),
});

export const townHubs = (region: RegionId): GeofenceDraft[] =>
  HUBS[region].map((town) => ({
    tag: `${town} hub`,
    fence_center: centreOf(town),
    radius: 1500,
    is_hub: true,
  }));

/** Plain geofences around the first hub, one of each form that a record may have. */
export function sampleGeofences(region: RegionId): GeofenceDraft[] {
  const [town] = HUBS[region];
  const at = (north: number, east: number) => moved(centreOf(town), north, east);
  const restArea = { value: 'rest_area', label: 'Rest Area' };
  return [
    { tag: `${town} container yard`, fence_tag_type: 'loading', ...polygon(at(2600, 900), 'plot', 420) },
    { tag: 'Cold store', fence_tag_type: 'unloading', ...polygon(at(900, 3200), 'corner', 300) },
    { tag: "Drivers' rest house", fence_tag_type: restArea, fence_center: at(-600, -2800), radius: 250 },
    { tag: 'Ring road pump', fence_tag_type: 'fuel_station', fence_center: at(3100, -1900), radius: 120 },
    { tag: 'Weighbridge', fence_center: at(-2500, 3400), radius: 300 },
  ].map((draft) => ({ ...draft, is_hub: false }));
}

const SITES = { parking: 'Parking', loading: 'Plant', unloading: 'Store', pickup_drop_point: 'Drop point' };

/** Customers' sites beside the region's roads; the same number is always the same site. */
export function scatterGeofences(region: RegionId, first: number, count: number): GeofenceDraft[] {
  const home = positionOf(HUBS[region][0]);
  // ROADS isn't split by region, so distance does it; a road without sections has no start and is
  // dropped.
  const roads = ROADS.filter(({ sections: [start] }) => start && kmBetween(home, start.from) < REACH);
  return Array.from({ length: count }, (_, index) => {
    // With first 100 and count 3 the sites are 101 to 103, so the next batch starts from first
    // 103. Odd numbers become polygons, even ones circles.
    const number = first + index + 1;
    const road = drawFrom(roads, number, 'road');
    const position = positionAlong(road, draw(number, 'km') * Math.max(...road.places.values()));
    const aside = (way: string) => drawBetween([-2500, 2500], number, way);
    const centre = moved({ latitude: position.lat, longitude: position.lng }, aside('north'), aside('east'));
    // Rounded before multiplying, which gives whole tens of metres from 80 to 300.
    const size = 10 * Math.round(drawBetween([8, 30], number, 'size'));
    const [type, kind] = drawFrom(Object.entries(SITES), number, 'kind');
    // Takes the town out of the address: what follows the last " from ", if there is one, up to
    // the next comma.
    const [, town] = /(?:.* from )?([^,]+)/.exec(addressOf(position)) ?? [];
    return {
      tag: `${kind} ${number}, ${town}`,
      is_hub: false,
      fence_tag_type: type,
      ...(number % 2 ? polygon(centre, 'plot', size) : { fence_center: centre, radius: size }),
    };
  });
}
