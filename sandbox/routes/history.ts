import { z } from 'zod';
import { aboutVehicle } from '../server/aboutVehicle';
import { get } from '../server/endpoint';
import { ok } from '../server/envelope';
import { pageOf, pageQuery } from '../server/paging';
import { periodOf } from '../server/periodOf';
import { yes, yesOrNo } from '../vehicles/scope';
import { trackerRecordOf } from '../world/fleet/fixRecord';
import { reportsBetween } from '../world/fleet/reports';

const historyAt = (path: string) =>
  get(
    path,
    z.strictObject({ ...pageQuery, alertlog: yes, no_total: yes, no_dp_filter: yesOrNo }),
    aboutVehicle((vehicle, { region, params, query }) => {
      const { from, to } = periodOf(params, region.clock.now());
      // Both ends count.
      const { page, paging } = pageOf(reportsBetween(vehicle, from, to + 1), query);
      return ok({
        hist: page.map((report) => trackerRecordOf(vehicle, report)),
        paging: { ...paging, total: query.no_total ? undefined : paging.total },
      });
    }),
  );

/** Clients that turn pages end the path with a slash; those that move the start time don't. */
export const historyEndpoints = [
  historyAt('vehicle/:vid/history/:from/:to/'),
  historyAt('vehicle/:vid/history/:from/:to'),
];
