import type { Paging } from '@/core/http/fetchAllPages';
import type { DriverRecord, UnverifiedDriverRecord } from '@/core/records/driver';

export interface DriverSearchOptions {
  name?: string;
  accountId?: string | null;
  psize?: number;
  pnum?: number;
  getVehicleInfo?: boolean;
  /** State of the face onboarding, or "all". */
  onboarding?: string;
  /** Each a field's name, a blank and a direction. */
  sort?: readonly string[];
  tags?: readonly string[];
  bloodGroup?: string;
  licence?: string;
  licenceNumber?: string;
  aadhar?: string;
  phone?: string;
  vehicle?: string;
}

export interface DriverListOptions extends Omit<DriverSearchOptions, 'licenceNumber' | 'phone'> {
  extDriverId?: string;
}

export interface DriverPage {
  list: DriverRecord[];
  paging?: Paging;
}

/** What a save sends; a new driver has no id yet. */
export type DriverBody = Partial<DriverRecord>;

export interface Assignment {
  driverId: string;
  vehicleId?: string;
}

export interface UnverifiedDriverPage {
  drivers?: UnverifiedDriverRecord[] | null;
  paging?: Paging;
}

export interface UnverifiedPageOptions {
  accound_id?: string | null;
  get_vehicle_info?: boolean;
  pnum?: number;
  psize?: number;
}

export interface UnverifiedListOptions {
  psize?: number;
  pnum?: number;
  vehicle?: string;
  getAllDrivers?: boolean;
  getVehicleInfo?: boolean;
}

export interface ArtefactAddress {
  /** Any id serves, also "any". */
  driverId: string;
  bucketName: string;
  key: string;
}

export type DriverListType = 'pending' | 'unverified' | 'onboarded';

/** The `onboarding` that a list of that type asks for. Sightings have a request of their own. */
export const ONBOARDING_FILTERS: Partial<Record<DriverListType, string>> = {
  pending: 'pending',
  onboarded: 'success',
};

/** What the next save of the driver form does. The last two also link the open sighting to the saved driver. */
export type DriverFormEditType = 'create' | 'edit' | 'verify-existing' | 'create-from-unverified';

export interface PersonalDetails {
  name: string;
  age: string;
  bloodGroup: string;
  drivingLicenseNumber: string;
  /** ISO text when picked here; the server's own value goes back as it came. */
  expiryDate: string | number | null;
  badgeNumber: string;
}

export interface ContactDetails {
  phoneNumber: string;
  emergencyMobileNumber: string;
  relationWithDriver: string;
}

export interface DriverForm {
  personalDetails: PersonalDetails;
  contactDetails: ContactDetails;
}
