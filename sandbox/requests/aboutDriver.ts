import { type Answer, type SignedInCall, signedIn } from '../server/endpoint';
import { fail } from '../server/envelope';
import { mayUse } from '../world/access';
import type { RegisteredDriver } from '../world/driverRegister';

/** The driver of this id, if the person who asks may work in that driver's account. */
export function driverOpenTo({ region, person }: SignedInCall<unknown, unknown>, id = '') {
  const driver = region.drivers.find(id);
  return driver && !driver.is_deleted && mayUse(person, driver.account_id) ? driver : undefined;
}

/** For a signed-in request about the driver whom its path names as ":id". */
export const aboutDriver = <Query, Body>(
  answer: (driver: RegisteredDriver, call: SignedInCall<Query, Body>) => Answer,
) =>
  signedIn<Query, Body>((call) => {
    const driver = driverOpenTo(call, call.params.id);
    return driver ? answer(driver, call) : fail(404, 'No such driver');
  });
