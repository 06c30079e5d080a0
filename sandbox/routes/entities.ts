import { z } from 'zod';
import { type Call, get, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { findAlert } from '../world/fleet/alerts';
import { entityRecordOf } from '../world/fleet/entityRecord';

const linkQuery = z.strictObject({
  temp_token: z.string().min(1),
  is_ortex: z.literal('true').optional(),
});

/** The token of a link is enough; whoever sends a session as well must have a good one. */
const answerLink = ({ region, query }: Call<z.infer<typeof linkQuery>, undefined>) => {
  const alert = region.links.follow(query.temp_token);
  return alert ? ok({ result: entityRecordOf(alert) }) : fail(401, 'This link is no longer valid');
};
const answerLinkWithSession = signedIn(answerLink);

export const entityEndpoints = [
  get('entity/details', linkQuery, (call) => (call.token ? answerLinkWithSession(call) : answerLink(call))),

  get(
    'entity/details/alert_log/:id',
    z.strictObject({ show_driver_name: z.literal('true').optional() }),
    signedIn(({ region, params, person }) => {
      const alert = findAlert(region.vehicles, params.id ?? '', region.clock.now());
      return alert?.vehicle.accountsWithAccess.includes(person.record.accountId)
        ? ok({ result: entityRecordOf(alert) })
        : fail(404, 'No such entity');
    }),
  ),
];
