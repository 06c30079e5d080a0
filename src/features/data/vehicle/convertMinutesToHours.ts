/**
 * Splits minutes into whole hours and the rest: 135 gives 2 and 15, and a missing count gives 0
 * and 0.
 */
export const convertMinutesToHours = (minutes?: number | null) => ({
  reaminingHours: Math.floor((minutes || 0) / 60),
  reaminingMinutes: Math.floor((minutes || 0) % 60),
});
