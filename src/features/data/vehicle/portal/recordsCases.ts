/*
 * Answers the record actions; the selection holds one vehicle at most, so choosing another
 * replaces it and choosing the same one again clears it.
 */
import { on } from '../state/cases/on';
import { withVehicle } from '../state/withVehicle';
import { addRemoveFromSelectedVehicles, changeInfoModal, removeDrivers } from './recordActions';

export const recordsCases = [
  on(removeDrivers, (state, { vehicleId }) => withVehicle(state, vehicleId, { drivers: [] })),
  on(addRemoveFromSelectedVehicles, ({ selectedVehicles }, { vehicleId }) => ({
    selectedVehicles: selectedVehicles.includes(vehicleId) ? [] : [vehicleId],
  })),
  on(changeInfoModal, (_, { obj }) => ({ vehicleInfoModalPosition: obj })),
];
