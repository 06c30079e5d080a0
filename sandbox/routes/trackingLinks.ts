/*
 * Makes links that show a vehicle's whereabouts for a limited time, and serves the page behind
 * them. The link carries its end time and a signature over the vehicle's id and that time. The
 * page needs no sign-in and instead checks the signature and the time on each load. Making links
 * does need a signed-in person and covers the vehicles open to them.
 */
import { z } from 'zod';
import { tableSheet } from '../files/tableSheet';
import { idList } from '../requests/vehiclesAsked';
import { type Endpoint, FileAnswer, get, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { addressOf } from '../world/fleet/roads';
import { stateAt } from '../world/fleet/states';
import type { Vehicle } from '../world/fleet/vehicles';

const whole = z.string().regex(/^\d+$/).transform(Number);

/**
 * An empty vehicle list is refused here, so the handler can count on at least one id.
 */
const linksQuery = z.strictObject({
  /** Seconds. */
  expiry: whole,
  vids: idList.refine((ids) => ids.length > 0, 'no vehicles'),
  is_rudvalen: z.literal('true').optional(),
  /** Without it the answer is a spreadsheet. */
  export: z.literal('false').optional(),
  get_otv_vehicles: z.literal('true').optional(),
  otv_tab: z.enum(['true', 'false']).optional(),
});

/**
 * The page reloads itself every 10 seconds. That keeps the position fresh and, as the link is
 * checked again each time, turns an open page into the expired one when its time is up.
 */
const page = (heading: string, ...lines: string[]) =>
  new FileAnswer(
    'text/html; charset=utf-8',
    Buffer.from(
      '<!doctype html><meta name="viewport" content="width=device-width"><meta http-equiv="refresh" content="10">' +
        `<title>${heading}</title><body style="font: 18px sans-serif; margin: 2em"><h1>${heading}</h1>` +
        lines.map((line) => `<p>${line}</p>`).join(''),
    ),
  );

function trackingPage(vehicle: Vehicle, now: number) {
  // Status, speed and address come from one state, so they describe the same moment.
  const { status, report } = stateAt(vehicle, now);
  return page(vehicle.plate, `${status}, ${Math.round(report.speed)} km/h`, addressOf(report));
}

/** Links by which anybody can follow a vehicle for a while, and the page that they lead to. */
export const trackingLinkEndpoints: Endpoint[] = [
  get(
    'vehicle/live_tracking_url/get',
    linksQuery,
    signedIn(({ region, person, query, origin }) => {
      // The expiry comes in seconds and the clock runs in milliseconds: 3600 gives an end
      // 3,600,000 ms from now.
      const until = region.clock.now() + query.expiry * 1000;
      // Vehicles that aren't open to the person are left out without an error. The text signed
      // here must stay the same as the one checked by the page, or every link fails.
      const urls = vehiclesOpenTo(person, region.vehicles)
        .filter(({ id }) => query.vids.includes(id))
        .map(({ id, plate }) => ({
          vid: id,
          plate,
          tracking_url: `${origin}/${region.id}/track/${id}?until=${until}&key=${region.secrets.sign(`track:${id}:${until}`)}`,
        }));
      // The one value allowed is the text "false", which is truthy, so sending the key at all
      // brings JSON.
      if (query.export) return ok({ result: { urls } });
      const { contentType, body } = tableSheet(
        'Links',
        { Vehicle: ({ plate }) => plate, Link: ({ tracking_url }) => tracking_url },
        urls,
      );
      return new FileAnswer(contentType, body, 'Live tracking links.xlsx');
    }),
  ),

  get(
    'track/:vid',
    z.strictObject({ until: whole, key: z.string() }),
    ({ region, params, query: { until, key } }) => {
      const vehicle = region.vehicles.find(({ id }) => id === params.vid);
      const now = region.clock.now();
      // The end time is part of the signed text, so changing it in the address breaks the key. At
      // the very moment of the end the link no longer works.
      const isValid = vehicle && now < until && region.secrets.isSigned(`track:${vehicle.id}:${until}`, key);
      // An unknown vehicle, a late visit and a wrong key all get the same page.
      return isValid ? trackingPage(vehicle, now) : page('This link has expired');
    },
  ),
];
