import { getConfig } from '@/core/config/configStore';
import { VEHICLE_STATUSES } from '@/core/constants/vehicles';
import type { LiveLocationMessage } from '@/core/records/vehicle';
import { atOnce, type Step } from '@/core/store/workers';
import * as actions from '../state/actions/records';
import { statusSanitationForIdlingAndStopped, statusSanitationForMoving } from '../statusCorrection';

const { MOVING, IDLING, STOPPED } = VEHICLE_STATUSES;
const COUNTER = 'movingStatusSanity';

/** For accounts that want it: shows the vehicle in focus as what its live speeds say, until the next answer about it. */
function checkVehicleDataSanity(message: LiveLocationMessage | undefined, { dispatch, getState }: Step) {
  if (!message || !getConfig().accountConfig?.ui_config?.config?.map?.data_sanitization_enabled) return;
  const { currentVehicle: id = '', vehicleList } = getState().vehicle ?? {};
  const vehicle = vehicleList?.hashedVehicles[id];
  // After a reconnect the topic of the vehicle before may still stream.
  if (!vehicle || (message.vehicle?.id ?? id) !== id) return;

  const showAs = (state: string) =>
    dispatch(actions.updateStateForVehicle(id, { id, state, timestamp: message.tracker?.timestamp }));

  if (vehicle.status === MOVING) {
    const { changeRequired, counterValue } = statusSanitationForMoving(message, COUNTER, vehicle);
    if (changeRequired) showAs(STOPPED);
    // Any action besides the position's own would have the screens notified once more.
    if (counterValue !== (vehicle.sanityCounter?.[COUNTER] ?? 0)) {
      dispatch(actions.setDataSanityCounterForVehicle(id, COUNTER, counterValue));
    }
  } else if (vehicle.status === IDLING || vehicle.status === STOPPED) {
    if (statusSanitationForIdlingAndStopped(message)) showAs(MOVING);
  }
}

export const statusCorrectionWorkers = [
  atOnce(actions.checkVehicleDataSanity, ({ message }, step) => checkVehicleDataSanity(message, step)),
  atOnce(actions.vehicleLiveLocationReceived, ({ messages }, step) => {
    for (const message of messages) checkVehicleDataSanity(message, step);
  }),
];
