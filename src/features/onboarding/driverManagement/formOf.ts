import type { DriverRecord } from '@/core/records/driver';
import type { DriverForm } from '@/features/data/drivers/types';
import { getDriverBloodGroupValue } from './bloodGroups';

const asText = (value: string | number | null | undefined) => String(value || '');

/** A driver's record as the form holds it. Ages and numbers may arrive as numbers. */
export function formOf(driver: DriverRecord): DriverForm {
  const licence = driver.proofs?.dl_licence;
  const emergency = driver.emergency_contact_details;
  return {
    personalDetails: {
      name: asText(driver.name),
      age: asText(driver.age),
      bloodGroup: getDriverBloodGroupValue(driver.blood_group),
      drivingLicenseNumber: asText(licence?.number),
      expiryDate: licence?.expiry || null,
      badgeNumber: asText(driver.ext_driver_id),
    },
    contactDetails: {
      phoneNumber: asText(driver.phone?.at(-1)),
      emergencyMobileNumber: asText(emergency?.number),
      relationWithDriver: asText(emergency?.relation_with_driver),
    },
  };
}
