import { type Answer, type SignedInCall, signedIn } from '../server/endpoint';
import { fail } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { type Alert, findAlert } from '../world/fleet/alerts';

/** For a signed-in request about the alert that its path names as ":id". */
export const aboutAlert = <Query, Body>(answer: (alert: Alert, call: SignedInCall<Query, Body>) => Answer) =>
  signedIn<Query, Body>((call) => {
    const { person, region, params } = call;
    // A finding about the particulate filter is notified under a type of its own.
    const id = (params.id ?? '').replace('-diesel_particulate_filter-', '-algo_output-');
    const alert = findAlert(vehiclesOpenTo(person, region.vehicles), id, region.clock.now());
    return alert ? answer(alert, call) : fail(404, 'No such entity');
  });
