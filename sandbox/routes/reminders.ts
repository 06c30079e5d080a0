import { z } from 'zod';
import { tableSheet } from '../files/tableSheet';
import { filteredFleet, fleetFilters, hasHealthAsked } from '../requests/fleetFilters';
import { pageOf, pageQuery } from '../requests/paging';
import { yes } from '../requests/vehicleScope';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, type SignedInCall, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { remindersOf } from '../world/fleet/reminders';
import { Sighting } from '../world/fleet/sighting';

const reminderQuery = z.strictObject({
  ...fleetFilters,
  ...pageQuery,
  status: idList,
  health: idList,
  get_account_info: yes,
  get_task_info: yes,
  get_vehicle_current_odo: yes,
  get_spec_info: yes,
});

/** The most urgent first. */
const remindersAsked = (call: SignedInCall<z.output<typeof reminderQuery>, undefined>) =>
  filteredFleet(call)
    .filter((vehicle) => hasHealthAsked(new Sighting(vehicle, call.region.clock.now()), call.query))
    .flatMap((vehicle) => remindersOf(vehicle, call.region.clock.now()))
    .filter(({ status_info }) => isAmong(call.query.status, status_info.status))
    .sort((one, other) => one.due_info.km_left - other.due_info.km_left);

export const reminderEndpoints = [
  get(
    'reminder/listServiceReminder',
    reminderQuery,
    signedIn((call) => {
      const { page, paging } = pageOf(remindersAsked(call), call.query);
      return ok({ result: { reminders: page, paging } });
    }),
  ),

  get(
    'reminder/listServiceReminder/export',
    reminderQuery,
    signedIn((call) =>
      tableSheet(
        'Service reminders',
        {
          Vehicle: ({ vehicle_info }) => vehicle_info.tag,
          Task: ({ task_info }) => task_info.name,
          Status: ({ status_info }) => status_info.status,
          'Odometer (km)': ({ vehicle_info }) => vehicle_info.odo,
          'Due at (km)': ({ due_info }) => due_info.due_by_odo,
        },
        remindersAsked(call),
      ),
    ),
  ),
];
