/** What a camera alert says, by type. Each sentence is its own translation key. */
export const CAMERA_SENTENCES: Readonly<Partial<Record<string, string>>> = {
  fcw: 'Forward collision warning detected',
  mobile_phone: 'Mobile phone usage detected',
  lane_departure_warning: 'Lane departure warning detected',
  drowsiness: 'Driver drowsiness detected',
  distracted_driving: 'Distracted driving detected',
  tailgating: 'Tailgating detected',
  emergency_recording: 'Camera emergency button pressed',
  unverified_driver: 'Unverified driver detected',
  seatbelt_violation: 'Driver driving without fastened seat belt',
  sd_card_tampered: 'SD card tampering detected',
  lens_covered: 'Camera lens obstructed or covered',
  no_driver_detected: 'No driver detected',
  pcw: 'Pedestrian collision warning detected',
};
