/*
 * Lets an admin store an account's rule for night driving. The body must hold exactly one rule,
 * and the handler checks access to the account before the role, then saves the rule in the
 * region's alertRules.
 */
import { z } from 'zod';
import { noQuery, post, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { mayUse } from '../world/access';

const moment = z.strictObject({ hour: z.number().int().min(0).max(23) });

const nightDriving = z.strictObject({
  type: z.literal('unscheduled_driving'),
  is_enabled: z.boolean(),
  timezone: z.string().min(1),
  config: z.strictObject({
    times: z.strictObject({ start: moment, end: moment }),
    /** Milliseconds. */
    time_limit: z.number().int().min(60_000),
  }),
});

export const alertRuleEndpoints = [
  post(
    'alertconfig/account/addV2',
    noQuery,
    z.strictObject({ configs: z.tuple([nightDriving]), account_id: z.string().min(1) }),
    signedIn(({ region, person, body: { configs, account_id } }) => {
      if (!mayUse(person, account_id)) return fail(403, 'No access to this account');
      if (person.record.role !== 'admin') return fail(403, 'Only an admin may configure alerts');
      const [rule] = configs;
      // Rules are kept by type, so posting a type again replaces the old rule whole, while rules
      // of other types stay as they were.
      const alert_config = { ...region.alertRules.get(account_id), [rule.type]: rule };
      region.alertRules.set(account_id, alert_config);
      return ok({ result: { account_id, alert_config } });
    }),
  ),
];
