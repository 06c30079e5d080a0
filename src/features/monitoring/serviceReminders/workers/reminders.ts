import { sendOnce } from '@/core/http/sendOnce';
import { latest, latestPer, save } from '@/core/store/workers';
import { listServiceRemindersAPI } from '@/features/shared/widgets/dataSources/serviceReminders';
import { addMaintenanceHistoryAPI, isServiceLogged, serviceStatusCountAPI } from '../api/reminders';
import * as actions from '../state/reminders';
import type { MaintenanceHistoryEntry } from '../types';

export const getServiceRemindersListSaga = latest(
  actions.getServiceRemindersList,
  async ({ options }, { dispatch }) => {
    try {
      const answer = await listServiceRemindersAPI({ ...options, widgetFormatted: false });
      const reminders = answer.result?.reminders;
      if (!options.storeListByVehicle) dispatch(actions.getServiceRemindersSuccess(answer, options.concat));
      else if (reminders)
        dispatch(actions.getServiceRemindersByVehicleSuccess(reminders, options.entity_ids ?? ''));
    } catch (failure) {
      dispatch(actions.getServiceRemindersFailed(failure));
    }
  },
);

const countedVehicle = ({ options }: ReturnType<typeof actions.getServiceRemindersCount>) =>
  options.storeCountByVehicle ? (options.entity_ids ?? '') : undefined;

/** The chips get the counts that were asked for last; those of single vehicles run side by side. */
export const getServiceRemindersCountSaga = latestPer(
  countedVehicle,
  actions.getServiceRemindersCount,
  async (action, { dispatch }) => {
    try {
      const answer = await serviceStatusCountAPI(action.options);
      const vehicleId = countedVehicle(action);
      dispatch(actions.getServiceRemindersCountSuccess(answer));
      if (vehicleId !== undefined) dispatch(actions.getServiceRemindersCountForVehicle(answer, vehicleId));
    } catch (failure) {
      dispatch(actions.getServiceRemindersCountFailed(failure));
    }
  },
);

/** A reminder's service is logged once, whatever else was typed for it at another try. */
const addEntry = sendOnce(
  (entry: MaintenanceHistoryEntry) => addMaintenanceHistoryAPI(entry),
  async (entry, accountId) => (await isServiceLogged(entry, accountId)) && {},
  ({ reminders_done }, accountId) => [accountId, reminders_done],
);

export const createMaintenanceHistorySaga = save(
  actions.createMaintenanceHistory,
  { failureText: "Couldn't save the service log", oneAtATime: true },
  async ({ body }, { dispatch }) => {
    try {
      dispatch(actions.createMaintenanceHistorySuccess(await addEntry(body)));
    } catch (failure) {
      dispatch(actions.createMaintenanceHistoryFailed(failure));
      throw failure;
    }
  },
);
