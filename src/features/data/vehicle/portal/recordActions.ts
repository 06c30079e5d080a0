/*
 * Builds the actions that empty a vehicle's drivers, toggle the selected vehicle and place the
 * info modal, all answered by `recordsCases`.
 */
import { flatAction } from '@/core/store/flatAction';

export const removeDrivers = flatAction('vehicle/REMOVE_ALL_DRIVERS', (vehicleId: string) => ({ vehicleId }));

export const addRemoveFromSelectedVehicles = flatAction(
  'vehicle/ADD_REMOVE_FROM_SELECTED_VEHICLES',
  (vehicleId: string, options?: { dontRemove?: boolean }) => ({ vehicleId, options }),
);

export const changeInfoModal = flatAction('vehicle/CHANGE_INFO_MODAL', (obj?: object) => ({ obj }));
