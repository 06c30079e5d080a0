import { type Answer, type SignedInCall, signedIn } from '../server/endpoint';
import { fail } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import type { Vehicle } from '../world/fleet/vehicles';

/** For a signed-in request about the vehicle that its path names as ":vid". */
export const aboutVehicle = <Query, Body>(
  answer: (vehicle: Vehicle, call: SignedInCall<Query, Body>) => Answer,
) =>
  signedIn<Query, Body>((call) => {
    const vehicle = vehiclesOpenTo(call.person, call.region.vehicles).find(
      ({ id }) => id === call.params.vid,
    );
    return vehicle ? answer(vehicle, call) : fail(404, 'No such vehicle');
  });
