import { OTV_RADIUS } from '@/core/constants/partners';
import { toCoordinate } from '@/core/geo/toCoordinate';
import type { AccountProfile } from '@/core/records/account';

/** Metres that a map shows around a service area's middle, whatever its radius: the usual one and a margin. */
export const OTV_FRAME_DISTANCE = OTV_RADIUS + 10_000;

/** Where an account lies, by either form of its location. */
export function getAccountCenter({ location }: AccountProfile = {}) {
  const [lat, lng] = location?.coordinates ?? [];
  return toCoordinate({ lat: location?.lat || lat, lng: location?.lng || lng });
}

/** The circle of a chosen dealer is read by its coordinates, that of one's own account by "lat" and "lng". */
export function getServiceArea(dealer: AccountProfile | undefined, own: AccountProfile | null | undefined) {
  const [lat, lng] = dealer?.location?.coordinates ?? [];
  const center = toCoordinate(dealer ? { lat, lng } : own?.location);
  return center && { center, radius: (dealer ?? own)?.service_area_radius || OTV_RADIUS };
}

/** The first of the numbers, with India's code. */
export function getNumberWithInitial(phone = ''): string {
  const [first = ''] = phone.split(',');
  return !first || first.includes('+91') ? first : `+91 ${first}`;
}

export const orReturnNA = (value: string | null | undefined, fallback = 'NA') => value || fallback;

export function getDealerDetails(dealer: AccountProfile | undefined, own: AccountProfile | undefined) {
  const { display_name, contactDetails, address } = dealer ?? own ?? {};
  return {
    displayName: dealer ? orReturnNA(display_name) : (display_name ?? ''),
    name: dealer ? orReturnNA(contactDetails?.name) : (contactDetails?.name ?? 'NA'),
    address: orReturnNA(address),
    phoneNumber: getNumberWithInitial(contactDetails?.phone ?? ''),
  };
}
