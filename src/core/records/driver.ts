export interface DriverRecord {
  id: string;
  name?: string;
  /** The last one is in use. */
  phone?: (string | number)[];
  /** Badge number. */
  ext_driver_id?: string;
  /** State of the face onboarding: "pending", "started", "success" or "failed". */
  onboarding?: string;
  images?: string[];
  [field: string]: unknown;
}
