/*
 * Records the amount really filled or lost for an alert and answers with the alert's details,
 * built after the mark is set.
 */
import { z } from 'zod';
import { aboutAlert } from '../requests/aboutAlert';
import { noQuery, post } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { entityRecordOf } from '../world/fleet/entityRecord';

/** Thefts take a log too: of what was really missing. */
const FILLINGS = ['fuel_bhara', 'fuel_chori', 'def_bhara'];

export const fillingLogEndpoints = [
  post(
    'fuel/:id/actual_filling/update',
    noQuery,
    z.strictObject({ value: z.number().positive().nullable(), is_authentic: z.literal(true).optional() }),
    aboutAlert((alert, { region, body }) => {
      if (!FILLINGS.includes(alert.type)) return fail(400, 'This alert is no filling');
      // Earlier marks are spread first so that they survive; only actual_filling is replaced. Its
      // value may be null, but not 0 or negative.
      region.alertMarks.set(alert.id, { ...region.alertMarks.get(alert.id), actual_filling: body });
      return ok({ result: [entityRecordOf(alert, region).entity_details] });
    }),
  ),
];
