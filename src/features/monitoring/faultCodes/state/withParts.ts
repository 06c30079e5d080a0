/*
 * Builds the changed map of summaries for one vehicle or trip: other ids keep theirs, but the
 * given summary replaces the old one entirely, without merging.
 */
import type { DtcState } from './types';

type Summary = DtcState['codeSummaries'][string];
export const withVehicle = ({ codeSummaries }: DtcState, vehicleId: string, summary: Summary) => ({
  codeSummaries: { ...codeSummaries, [vehicleId]: summary },
});
export const withTrip = ({ codeSummariesByTrip }: DtcState, tripId: string, summary: Summary) => ({
  codeSummariesByTrip: { ...codeSummariesByTrip, [tripId]: summary },
});
