import { type Answer, type Call, type SignedInCall, signedIn } from '../server/endpoint';
import { fail } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import type { Vehicle } from '../world/fleet/vehicles';

/** For a signed-in request about the vehicle that its path names as ":vid". */
export function aboutVehicle<Query, Body>(
  answer: (vehicle: Vehicle, call: SignedInCall<Query, Body>) => Answer,
) {
  const handle = signedIn<Query, Body>((call) => {
    const vehicle = vehiclesOpenTo(call.person, call.region.vehicles).find(
      ({ id }) => id === call.params.vid,
    );
    return vehicle ? answer(vehicle, call) : fail(404, 'No such vehicle');
  });
  // Whoever may ask about a vehicle may name its owner's account, which is otherwise closed to a workshop.
  return (call: Call<Query, Body>) => {
    const ownerId = call.region.vehicles.find(({ id }) => id === call.params.vid)?.owner.id;
    return handle(call.accountId === ownerId ? { ...call, accountId: undefined } : call);
  };
}
