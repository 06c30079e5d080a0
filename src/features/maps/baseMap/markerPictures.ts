import { ASSETS_URL } from '@/core/env/constants';

/** The partner maker's pin, which marks the middle of a service area. */
export const RUDVALEN_PIN_URL = `${ASSETS_URL}misc/rudvalen_pin.png`;

/** The first row whose text stands anywhere in the type wins. The last five are the second partner's platforms. */
const PICTURES = [
  ['backhoe_loader', 'Loader'],
  ['motor_grader', 'Grader'],
  ['transit_mixer', 'RMC'],
  ['rmc', 'RMC'],
  ['bus', 'Bus'],
  ['pickup', 'Pickup'],
  ['garbage_truck', 'garbage_truck'],
  ['fire_engine', 'fire_engine'],
  ['tractor_trailer', 'tractor_trailer'],
  ['van', 'Van'],
  ['yard_hauler', 'yard_hauler'],
  ['yard_loader', 'yard_loader'],
  ['tipper_truck', 'tipper_truck'],
  ['hesk', 'hesk_dune'],
  ['ostreva', 'ostreva'],
  ['t1', 'gundak'],
  ['t2', 'gundak'],
  ['t3', 'Bus'],
] as const;

/** States that borrow another's picture. */
const STATE_WORDS: ReadonlyMap<string, string> = new Map([
  ['on', 'moving'],
  ['out_of_network', 'offline'],
  ['no_fix', 'offline'],
  ['off', 'stopped'],
  ['parked', 'stopped'],
]);

export function getVehicleMarkerImageUrl(
  vehicleType: unknown,
  state?: string | null,
  isCeAccount = false,
): string {
  const type = typeof vehicleType === 'string' ? vehicleType.toLowerCase() : 'truck';
  const stateWord = (state || 'STOPPED').toLowerCase();
  const [, name = isCeAccount ? 'Excavator' : 'Truck'] = PICTURES.find(([part]) => type.includes(part)) ?? [];
  const ending = type === 'fire_engine' ? 'svg' : 'png';
  return `${ASSETS_URL}vehicle-markers-minified/${name}-${STATE_WORDS.get(stateWord) ?? stateWord}.${ending}`;
}

export const isSVGUrl = (url: string) => url.endsWith('.svg');
