/** Where a driver's face onboarding stands. */
export type DriverOnboardingStatus = 'pending' | 'started' | 'success' | 'failed';

export interface DriverFile {
  file_key: string;
  /** Where to upload a file that has just been declared. */
  url?: string;
}

type PhoneNumber = string | number;

export interface DriverRecord {
  id: string;
  /** The same id; drivers are assigned by this one. */
  _id?: string;
  name?: string;
  age?: string | number | null;
  blood_group?: string | null;
  /** The last one is in use. */
  phone?: PhoneNumber[] | null;
  /** Those confirmed by a one-time code; some may be in use no longer. */
  verified_phone?: PhoneNumber[] | null;
  emergency_contact_details?: { number?: PhoneNumber | null; relation_with_driver?: string | null } | null;
  proofs?: {
    dl_licence?: { number?: string | null; expiry?: string | number | null; files?: DriverFile[] } | null;
    aadhar?: { files?: DriverFile[] } | null;
  } | null;
  /** Further documents. */
  files?: { files?: DriverFile[] }[] | null;
  /** Badge number. */
  ext_driver_id?: string;
  /** Id of the vehicle that the driver is assigned to. */
  vehicle?: string | null;
  onboarding?: DriverOnboardingStatus | null;
  /** Why the onboarding failed. */
  onboarding_remarks?: string | null;
  is_deleted?: boolean;
  /** Each a bucket, "|" and a key. */
  images?: string[] | null;
  __lastupdatetime?: string | number;
}

/** A face that a vehicle's camera recorded and that matches no driver. */
export interface UnverifiedDriverRecord extends Pick<DriverRecord, 'id' | 'images' | '__lastupdatetime'> {
  vehicle_info?: { tag?: string | null } | null;
}
