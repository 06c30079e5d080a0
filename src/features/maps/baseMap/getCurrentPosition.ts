import { toCoordinate } from '@/core/geo/toCoordinate';
import { getCurrentVehicle } from '@/core/store/accessors';

/**
 * Position of the vehicle in focus, for event handlers: a hook would redraw their component with every live position.
 */
export const getCurrentPosition = () => toCoordinate(getCurrentVehicle()?.last_state?.loc);
