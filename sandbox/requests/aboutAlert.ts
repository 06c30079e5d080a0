import { type Answer, type SignedInCall, signedIn } from '../server/endpoint';
import { fail } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { type Alert, findAlert } from '../world/fleet/alerts';

/** For a signed-in request about the alert that its path names as ":id". */
export const aboutAlert = <Query, Body>(answer: (alert: Alert, call: SignedInCall<Query, Body>) => Answer) =>
  signedIn<Query, Body>((call) => {
    const { person, region, params } = call;
    const alert = findAlert(vehiclesOpenTo(person, region.vehicles), params.id ?? '', region.clock.now());
    return alert ? answer(alert, call) : fail(404, 'No such entity');
  });
