/*
 * Starts jobs by tag and tells how they went. A tag picks a function from JOBS, which turns the
 * call into stages; the region's jobs take these under the caller's id, and the result is asked
 * for with the same id.
 */
import { z } from 'zod';
import { get, noQuery, post, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import type { JobStage } from '../world/jobs';
import { geofenceSheet } from './geofences';
import { deletePrograms } from './maintenance';
import { cancelSubscriptions } from './subscriptions';

/**
 * The input stays a loose record because its shape depends on the tag. The job's own function has
 * to parse it, as deletePrograms does.
 */
type JobCall = SignedInCall<unknown, { input: Record<string, unknown> }>;

/** The jobs that the back end knows, by tag: each gives its stages. */
const JOBS: Record<string, (call: JobCall) => JobStage[]> = {
  cancel_subscription: cancelSubscriptions,
  delete_service_reminders_job: deletePrograms,
  geofence_export: (call) => [call.region.jobs.leaveFile('geofences.xlsx', geofenceSheet(call, '*'))],
};

export const jobEndpoints = [
  post(
    'job/execute',
    z.strictObject({
      debug: z.literal('true').optional(),
      file_type: z.string().optional(),
      queue_name: z.string().optional(),
    }),
    z.strictObject({
      tag: z.string(),
      input: z.record(z.unknown()),
      account_id: z.string().optional(),
      queueName: z.string().optional(),
    }),
    signedIn((call) => {
      const { region, person, body } = call;
      const job = JOBS[body.tag];
      if (!job) return fail(400, `Unknown job "${body.tag}"`);
      // job(call) is evaluated before start is entered, so a function that throws a Refusal over
      // its input leaves no job behind.
      return ok({ result: [{ id: region.jobs.start(person.record.id, job(call)) }] });
    }),
  ),

  get(
    'job/:id/result',
    noQuery,
    signedIn(({ region, params, person, origin }) => {
      const result = region.jobs.resultOf(person.record.id, params.id ?? '', origin);
      if (!result) return fail(404, 'No such job');
      return ok({ result: [result] });
    }),
  ),
];
