/*
 * Reports trips between hubs and stops at hubs, each as a JSON page or as a whole file. All four
 * endpoints gather their rows through newestFirst, which runs a finder over the vehicles asked for
 * and sorts the results. reportPage then cuts a page and builds records for that page alone, while
 * reportFile gets records already built for every row and writes a PDF or a sheet.
 */
import { z } from 'zod';
import { tablePdf } from '../files/tablePdf';
import { type SheetColumns, tableSheet } from '../files/tableSheet';
import { type FileUnits, fileUnitsOf } from '../requests/fileUnitsOf';
import { pageOf, pageQuery } from '../requests/paging';
import { periodOf } from '../requests/periodOf';
import { timeZoneOf } from '../requests/timeZoneOf';
import { idList, isAmong, vehiclesAsked } from '../requests/vehiclesAsked';
import { get, type SignedInCall, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { HOUR, localTimeText } from '../world/fleet/calendar';
import { type HubTrip, hubTripsIn, hubVisitsIn } from '../world/fleet/hubVisits';
import type { Period } from '../world/fleet/stretches';
import { hubTripDriversOf, hubTripMapOf, hubTripRecordOf, hubVisitRecordOf } from '../world/hubRecords';
import { hubsOf } from '../world/hubs';

const yes = z.literal('true');
const asked = { start: z.string(), end: z.string(), vehicles: idList };
const listed = { ...asked, ...pageQuery, no_total: yes };
// Exports name the page that the list showed last, and hold all rows.
const exported = { ...asked, pnum: z.string().optional(), psize: z.string().optional(), pdf: yes.optional() };

type HubCall<Query = unknown> = SignedInCall<
  { start: string; end: string; vehicles: string[] } & Query,
  undefined
>;

/**
 * The finder handles one vehicle at a time, so its results come grouped by vehicle until the sort
 * mixes them by start time. Items that start together keep the order of their vehicles, as the
 * sort is stable. The clock is read once, so all vehicles are measured against the same moment.
 */
function newestFirst<Item extends Period>(
  call: HubCall,
  find: (...about: Parameters<typeof hubTripsIn>) => Item[],
): Item[] {
  const { region, query } = call;
  const now = region.clock.now();
  const period = periodOf({ from: query.start, to: query.end }, now);
  const hubs = hubsOf(call);
  return vehiclesAsked(call, query.vehicles)
    .flatMap((vehicle) => find(vehicle, hubs, period, now))
    .sort((one, other) => other.from - one.from);
}

/**
 * Filters after the search: the finder still sees all hubs, and just the visits to unwanted ones
 * fall away.
 */
const visitsOf = (call: HubCall<{ geofence_id: string[] }>) =>
  newestFirst(call, hubVisitsIn).filter(({ hub }) => isAmong(call.query.geofence_id, hub.id));

/**
 * recordOf runs after the cut, so a costly field such as a trip's map is built just for the rows
 * sent. The total is left out for everybody, which fits the lists' schema: it requires no_total.
 */
function reportPage<Item>(
  items: Item[],
  { pnum, psize }: { pnum: number; psize: number },
  recordOf: (item: Item) => object,
) {
  const { page, paging } = pageOf(items, { pnum, psize });
  return ok({ reports: page.map(recordOf), paging: { ...paging, total: undefined } });
}

/**
 * Rows need a plate and two times because the first four columns are made here. The caller's
 * columns follow, and one with the same heading would replace the common one.
 */
function reportFile<Row extends { vehicle_plate: string; start_time: number; end_time: number }>(
  call: HubCall<{ pdf?: 'true' }>,
  title: string,
  columns: SheetColumns<Row>,
  rows: Row[],
) {
  const timeZone = timeZoneOf(call);
  return (call.query.pdf ? tablePdf : tableSheet)<Row>(
    title,
    {
      Vehicle: (row) => row.vehicle_plate,
      From: (row) => localTimeText(timeZone, row.start_time),
      To: (row) => localTimeText(timeZone, row.end_time),
      // A decimal number, not hours and minutes: a row that lasts one and a half times HOUR reads
      // 1.5.
      Hours: (row) => (row.end_time - row.start_time) / HOUR,
      ...columns,
    },
    rows,
  );
}

const tripColumnsIn = (
  units: FileUnits,
): SheetColumns<ReturnType<typeof hubTripRecordOf> & Pick<HubTrip, 'vehicle'>> => ({
  'Start hub': (trip) => trip.start_hub,
  'End hub': (trip) => trip.end_hub,
  // device_distance is in metres while fromKm takes kilometres, so 12,500 is passed on as 12.5.
  [`Distance (${units.distance})`]: (trip) => units.fromKm(trip.device_distance / 1000),
  // Just undefined leaves the cell blank; a measured 0 is converted like other amounts.
  [`Fuel (${units.fuel})`]: ({ fuel_consumed, vehicle }) =>
    fuel_consumed === undefined ? '' : units.fromFuel(fuel_consumed, vehicle),
  'Energy (kWh)': (trip) => trip.calibrated_kwh_consumed,
  [`Average speed (${units.speed})`]: (trip) => units.fromKm(trip.avg_speed),
  Exceptions: (trip) => trip.exceptions,
});

export const hubReportEndpoints = [
  get(
    'reports/hubV2/',
    z.strictObject({ ...listed, driver_info: yes, get_route_polyline: yes }),
    signedIn((call) =>
      reportPage(newestFirst(call, hubTripsIn), call.query, (trip) => ({
        ...hubTripRecordOf(trip, call.region.clock.now()),
        ...hubTripDriversOf(trip, call.region.drivers),
        static_map_data: hubTripMapOf(trip),
      })),
    ),
  ),

  get(
    'reports/hub/exportV2',
    z.strictObject(exported),
    signedIn((call) => {
      // The fuel column converts by vehicle, so the vehicle travels beside the record's own
      // fields.
      const trips = newestFirst(call, hubTripsIn).map((trip) => ({
        ...hubTripRecordOf(trip, call.region.clock.now()),
        vehicle: trip.vehicle,
      }));
      return reportFile(call, 'Hub to hub', tripColumnsIn(fileUnitsOf(call, call.accountId)), trips);
    }),
  ),

  get(
    'reports/hubstoppageV2/',
    z.strictObject({ ...listed, geofence_id: idList }),
    signedIn((call) => reportPage(visitsOf(call), call.query, hubVisitRecordOf)),
  ),

  get(
    'reports/hubstoppage/exportV2',
    z.strictObject({ ...exported, geofence_id: idList }),
    signedIn((call) =>
      reportFile(call, 'Hub stoppages', { Hub: ({ hub }) => hub }, visitsOf(call).map(hubVisitRecordOf)),
    ),
  ),
];
