import { navigate } from '@/core/navigation/navigation';
import { getExceptionLocation, withKnownType } from '@/features/fleet/reports/exceptionRows';
import { toDate } from '@/ui/dates/standardDates';
import type { ExceptionProps } from './ExceptionLine';

/** The details find the alert by its vehicle, type and time when it is shared. */
export const openException = ({ data, plate, vehicleId, specId }: ExceptionProps) =>
  navigate('AlertDetailsScreen', {
    data: {
      ...withKnownType(data),
      location: getExceptionLocation(data),
      timestamp_ms: toDate(data.timestamp)?.getTime(),
      vehicle_id: vehicleId,
      vehicleId,
      plate,
      specId,
    },
    isException: true,
  });
