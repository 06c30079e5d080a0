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
