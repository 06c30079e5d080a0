import { type Answer, type SignedInCall, signedIn } from '../server/endpoint';
import { fail } from '../server/envelope';

/** Lets only the operator's own staff through. */
export const forStaff = <Query, Body>(answer: (call: SignedInCall<Query, Body>) => Answer) =>
  signedIn<Query, Body>((call) =>
    call.person.record.is_marsolv_user ? answer(call) : fail(403, 'For the staff of the operator only'),
  );
