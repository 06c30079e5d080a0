/*
 * Selects service reminders from a fleet and gives them out as a page, as counts per status, as a
 * sheet, or as a sheet left with a job. The four endpoints all take their reminders from
 * remindersAsked, so the same filters mean the same reminders in each form. Only the list cuts a
 * page; the others work on the full selection.
 */
import { z } from 'zod';
import { tableSheet } from '../files/tableSheet';
import { filteredFleet, fleetFilters, hasHealthAsked } from '../requests/fleetFilters';
import { pageOf, pageQuery } from '../requests/paging';
import { yes } from '../requests/vehicleScope';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, type SignedInCall, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { Sighting } from '../world/fleet/sighting';

/**
 * The status here is that of a reminder, while health is judged on the vehicle.
 */
const selection = z.strictObject({ ...fleetFilters, status: idList, health: idList });

/**
 * Unknown keys are refused, so the get_ flags have to be named for requests that carry them to
 * pass.
 */
const reminderQuery = selection.extend({
  ...pageQuery,
  get_account_info: yes,
  get_task_info: yes,
  get_vehicle_current_odo: yes,
  get_spec_info: yes,
});

/** The most urgent first. An account gets its own vehicles' reminders, unless it asks for those of others too. */
function remindersAsked(call: SignedInCall<z.output<typeof selection>, undefined>) {
  // A call that names no account falls back to the person's own.
  const { query, region, person, accountId = person.record.accountId } = call;
  // Either the flag or a single named account lifts the limit to own vehicles; filteredFleet still
  // decides which vehicles come in at all.
  const isWidened = Boolean(query.accounts_with_access) || query.account_ids.length > 0;
  // Owner and health belong to a vehicle, so they are tested before it is expanded into its
  // reminders; status belongs to each reminder and is tested after. A vehicle without reminders
  // drops out, one with three adds three. The sort mixes vehicles: 100 km left comes before 2500,
  // whichever vehicle it is.
  return filteredFleet(call)
    .filter(({ owner }) => isWidened || owner.id === accountId)
    .filter((vehicle) => hasHealthAsked(new Sighting(vehicle, region.clock.now()), query))
    .flatMap((vehicle) => region.maintenance.remindersOf(vehicle))
    .filter(({ status_info }) => isAmong(query.status, status_info.status))
    .sort((one, other) => one.due_info.km_left - other.due_info.km_left);
}

/**
 * Each key is a column heading and its function fills the cell from one reminder.
 */
const sheetOf = (reminders: ReturnType<typeof remindersAsked>) =>
  tableSheet(
    'Service reminders',
    {
      Vehicle: ({ vehicle_info }) => vehicle_info.tag,
      Task: ({ task_info }) => task_info.name,
      Status: ({ status_info }) => status_info.status,
      'Odometer (km)': ({ vehicle_info }) => vehicle_info.odo,
      'Due at (km)': ({ due_info }) => due_info.due_by_odo,
    },
    reminders,
  );

export const reminderEndpoints = [
  get(
    'reminder/listServiceReminder',
    reminderQuery,
    signedIn((call) => {
      // Paging comes after filtering and sorting, so consecutive pages continue one order.
      const { page, paging } = pageOf(remindersAsked(call), call.query);
      return ok({ result: { reminders: page, paging } });
    }),
  ),

  get(
    'reminder/getServiceStatusCount',
    selection,
    signedIn((call) => {
      // A status that no reminder has is absent, not zero: statuses a, b, a give a 2 and b 1.
      const status_count: Record<string, number> = {};
      for (const {
        status_info: { status },
      } of remindersAsked(call))
        status_count[status] = (status_count[status] ?? 0) + 1;
      return ok({ status_count });
    }),
  ),

  get(
    'reminder/listServiceReminder/export',
    reminderQuery,
    signedIn((call) => sheetOf(remindersAsked(call))),
  ),

  // The sandbox sends no mail: the job leaves the file that would be attached.
  get(
    'reminder/listServiceReminder/email',
    selection.extend({ recipients: idList.pipe(z.array(z.string().email()).min(1)) }),
    signedIn((call) => {
      const { jobs } = call.region;
      // The file must exist first, because the job is started with what leaveFile returns. The job
      // runs under the caller's id, and the client gets the job's id in a list of one.
      const file = jobs.leaveFile('service-reminders.xlsx', sheetOf(remindersAsked(call)));
      return ok({ result: [{ id: jobs.start(call.person.record.id, [file]) }] });
    }),
  ),
];
