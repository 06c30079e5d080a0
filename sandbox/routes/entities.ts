/*
 * Answers requests for the details of a single alert and makes the links that open them. Both
 * detail routes build their result with entityRecordOf, and the third route puts a temp_token into
 * a link that the first route can later follow.
 */
import { z } from 'zod';
import { aboutAlert } from '../requests/aboutAlert';
import { type Call, get, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { messageOf } from '../world/fleet/alertMessage';
import { entityRecordOf } from '../world/fleet/entityRecord';

const linkQuery = z.strictObject({
  temp_token: z.string().min(1),
  is_ortex: z.literal('true').optional(),
});

/** The token of a link is enough; whoever sends a session as well must have a good one. */
const answerLink = ({ region, query }: Call<z.infer<typeof linkQuery>, undefined>) => {
  // The token is judged against the region's clock, not the machine's, so moving that clock can
  // change whether a link is still valid.
  const alert = region.links.follow(query.temp_token, region.clock.now());
  return alert ? ok({ result: entityRecordOf(alert, region) }) : fail(401, 'This link is no longer valid');
};
const answerLinkWithSession = signedIn(answerLink);

export const entityEndpoints = [
  get('entity/details', linkQuery, (call) => (call.token ? answerLinkWithSession(call) : answerLink(call))),

  get(
    'entity/details/alert_log/:id',
    z.strictObject({ show_driver_name: z.literal('true').optional() }),
    aboutAlert((alert, { region }) => ok({ result: entityRecordOf(alert, region) })),
  ),

  get(
    'entity/getshareablelink/alert_log/:id',
    z.strictObject({ is_ortex: z.literal('true').optional() }),
    aboutAlert((alert, { region, origin }) => {
      // Encoding keeps characters such as "&" or "+" in a token from being read as query syntax.
      const token = encodeURIComponent(region.links.tokenFor(alert));
      const url = `http://app.localhost:${new URL(origin).port}/alert?temp_token=${token}`;
      return ok({ result: { notification_msg: { ...messageOf(alert), url } } });
    }),
  ),
];
