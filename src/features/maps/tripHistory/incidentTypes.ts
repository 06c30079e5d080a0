import { isOrtexBuild } from '@/core/env/variants';
import { toCoordinate } from '@/core/geo/toCoordinate';
import type { Energy } from '@/core/units/vehicleFuel';
import type { Incident } from '@/features/data/positionHistory/types';
import type { Coordinate } from '@/platform/map/types';

interface IncidentType {
  /** Of its marker. */
  name?: string;
  glyph?: string;
  /** In place of `glyph` for electric vehicles. */
  electricGlyph?: string;
}

const SPEEDING = { name: 'Over speeding', glyph: 'alt-overspeed-3' };
const IDLING = { name: 'Idling', glyph: 'idling', electricGlyph: 'ev-idling' };

const INCIDENT_TYPES = new Map<unknown, IncidentType>(
  Object.entries({
    over_speed: SPEEDING,
    speeding: SPEEDING,
    over_acc: { glyph: SPEEDING.glyph },
    idling: IDLING,
    ev_idling: IDLING,
    hard_brake: { name: 'Hardbraking', glyph: 'hard-braking' },
    stoppage: { name: 'Stoppage', glyph: 'stoppage' },
    freerun: { name: 'Freerunning', glyph: 'freerunning' },
    unscheduled_driving: {
      name: isOrtexBuild ? 'Night Driving' : 'Unscheduled Driving',
      glyph: 'unscheduled_driving',
    },
    fuel_bhara: { name: 'Fuel filling', glyph: 'GF-fuel-station' },
    fuel_chori: { name: 'Fuel theft', glyph: 'Fuel theft' },
    regen_inhibit_switch: { name: 'Inhibit Switch On', glyph: 'Regen-Inhibit-Switch' },
    rmc_active: { name: 'Transit Mixer', glyph: 'concrete_mixer' },
    device_disconnected: { name: 'Device Disconnected', glyph: 'device_disconnected' },
  }),
);

type TypeCode = Incident['type'];

export const getIncidentName = (type: TypeCode) => INCIDENT_TYPES.get(type)?.name ?? '';

export function getIncidentIcon(type: TypeCode, energy?: Energy): string {
  const { glyph = '', electricGlyph = glyph } = INCIDENT_TYPES.get(type) ?? {};
  return energy === 'electricity' ? electricGlyph : glyph;
}

/** The one incident that is no fault. */
export const isFuelFilling = (type: TypeCode) => type?.toLowerCase() === 'fuel_bhara';

/** The speedometer fills its square, and is drawn smaller than the other glyphs. */
export const hasWideGlyph = (type: TypeCode) => getIncidentIcon(type?.toLowerCase()) === SPEEDING.glyph;

/** A figure of an incident; NaN where it has none. */
export const figureOf = (value: unknown): number =>
  typeof value === 'number' && Number.isFinite(value) ? value : Number.NaN;

/** The back end names the parts of a position in two ways, and may send them as texts. */
export function getIncidentPlace({ location }: Incident): Coordinate | undefined {
  if (typeof location !== 'object' || !location) return undefined;
  return toCoordinate({ lat: location.latitude || location.lat, lng: location.longitude || location.lng });
}
