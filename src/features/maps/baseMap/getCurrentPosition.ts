import { toCoordinate } from '@/core/geo/toCoordinate';
import { getCurrentVehicle } from '@/core/store/accessors';

/** Of the vehicle in focus, at this moment: who asks in a handler isn't redrawn by every live position. */
export const getCurrentPosition = () => toCoordinate(getCurrentVehicle()?.last_state?.loc);
