/** @jest-environment node */
import { type Sandbox, startSandbox } from '../startSandbox';
import { SAMPLE_PASSWORD } from '../world/people';

/** She may delete geofences. He works for another account, and may not. */
const MEERA = 'meera@sahyadri.example';
const ROHIT = 'rohit@deccanfreight.example';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, seed: 1, vehicles: 60 });
});
afterAll(() => sandbox.stop());

/**
 * The token is passed on each call, because a test may act as two people in turn.
 */
async function ask(token: string, path: string, body?: object) {
  const response = await fetch(sandbox.settings.BASE_URL + path, {
    method: body ? 'POST' : 'GET',
    headers: { 'content-type': 'application/json', 'marsolv-user-token': token },
    body: body && JSON.stringify(body),
  });
  return response.json();
}

const signIn = (username: string) => ask('', 'v2/user/login?', { username, pwd: SAMPLE_PASSWORD });

// Each row gives the person who asks, the person whose geofence is at stake, the expected code,
// and how many geofences should be gone.
test.each([
  ['without the right', ROHIT, ROHIT, 403, 0],
  ['in a foreign account', MEERA, ROHIT, 403, 0],
  ['in her own account', MEERA, MEERA, 200, 1],
])('a deletion %s', async (_, asker, owner, code, removed) => {
  // The owner lists the geofences before and after, so the totals describe the owner's account no
  // matter who asks for the deletion.
  const { token, accountId } = await signIn(owner);
  const list = () => ask(token, 'geofence/listV2?psize=1&pnum=1&query=*');
  const { gf, paging } = await list();

  const path = `account/${accountId}/remove/geofences?`;
  const { status } = await ask((await signIn(asker)).token, path, { geofences: [gf[0].id] });
  expect(status.code).toBe(code);
  // A refusal has to leave the total as it was; checking the code alone would not show that.
  expect((await list()).paging.total).toBe(paging.total - removed);
});
