import type { Page } from '@playwright/test';
import type { SandboxControl } from '../sandbox/SandboxControl';
import type { MarsolvPlatform } from '../src/platform/browser/platformDouble';
import { expect, test } from './harness/journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const userName = (page: Page) => page.getByPlaceholder(/mobile number or email/i);

async function logOut(page: Page) {
  await button(page, 'Menu').click();
  await page.getByText('View Profile').click();
  await button(page, /^logout$/i).click();
  await button(page, /yes/i).click();
  await expect(userName(page)).toBeVisible();
}

test('a password opens the app, and a restart keeps the session', async ({ page, sandbox, step }) => {
  const [owner] = sandbox.sampleUsers;
  if (!owner) throw new Error('No sample users');
  await page.goto('/');

  await step('press the button of an empty form', async () => {
    await button(page, 'login').click();
    await expect(page.getByText('Invalid phone or email')).toBeVisible();
    await expect(page.getByText('Invalid password')).toBeVisible();
  });

  await step('give a wrong password', async () => {
    await userName(page).fill(' Meera@Sahyadri.example ');
    await page.getByPlaceholder('Password').fill('wrong');
    await button(page, 'login').click();
    await expect(page.getByRole('alert')).toContainText('Incorrect Password');
  });

  await step('sign in', async () => {
    await page.getByPlaceholder('Password').fill(`${owner.password} `);
    await button(page, 'login').click();
    await expect(button(page, 'Menu')).toBeVisible();
  });

  await step('start again', async () => {
    await page.reload();
    await button(page, 'Menu').click();
    await expect(page.getByText('Meera Joshi')).toBeVisible();
  });
});

test('a one-time code: a wrong one, another one and the limit', async ({ page, sandbox, step, passTime }) => {
  const code = page.getByLabel('OTP', { exact: true });
  const resend = async () => {
    await passTime(30_000);
    await button(page, 'Resend OTP').click();
  };
  await page.goto('/');

  await step('ask for a code', async () => {
    await userName(page).fill('+91 98220 12345');
    await page.getByRole('checkbox').click();
    await button(page, 'send otp').click();
    await expect(page.getByText('Auto verifying')).toBeVisible();
    await expect(page.getByText('Resend OTP in 30 seconds')).toBeVisible();
  });

  await step('type a wrong one', async () => {
    const sent = await sandbox.readCode('919822012345');
    await button(page, 'Enter OTP manually').click();
    await code.fill(sent === '0000' ? '1111' : '0000');
    await expect(page.getByRole('alert')).toContainText('Entered OTP Is Incorrect');
  });

  await step('ask until no more are sent', async () => {
    await resend();
    await expect(page.getByText('Auto verifying')).toBeVisible();
    await resend();
    await resend();
    await expect(page.getByRole('alert')).toHaveText(/Resend Requests Limit Reached/);
    await expect(page.getByText('Auto verifying')).toBeHidden();
  });

  await step('sign in with the last one', async () => {
    await code.fill(await sandbox.readCode('919822012345'));
    await button(page, /verify otp/i).click();
    await expect(button(page, 'Menu')).toBeVisible();
  });
});

test('the next person on a phone sees nothing of the one before', async ({ page, signIn, sandbox, step }) => {
  await signIn('farhan@sahyadri.example');
  await step('log out', () => logOut(page));

  await step('find no session on the phone', async () => {
    const stored = await page.evaluate(() => ({ ...localStorage }));
    expect(Object.keys(stored)).not.toEqual(expect.arrayContaining(['UserToken']));
    await page.reload();
    await expect(userName(page)).toBeVisible();
  });

  await step('sign in as somebody else', async () => {
    const rohit = sandbox.sampleUsers.find(({ username }) => username.startsWith('rohit'));
    await userName(page).fill(rohit?.username ?? '');
    await page.getByPlaceholder('Password').fill(rohit?.password ?? '');
    await button(page, 'login').click();
    await button(page, 'Menu').click();
    await expect(page.getByText('Rohit Naik')).toBeVisible();
    await expect(page.getByText(/Farhan/)).toHaveCount(0);
  });

  await step('choose the first one again', async () => {
    await page.keyboard.press('Escape');
    await page.reload();
    await logOut(page);
    await button(page, /^Farhan/).click();
    await page.getByPlaceholder('Password').fill(sandbox.sampleUsers[0]?.password ?? '');
    await button(page, 'login').click();
    await button(page, 'Menu').click();
    await expect(page.getByText('Farhan Sheikh')).toBeVisible();
  });
});

test('a link that is opened during a sign-in stays, with the home screen below it', async ({
  page,
  sandbox,
  deliver,
}) => {
  const [owner] = sandbox.sampleUsers;
  const isLogin = (url: URL) => url.pathname.endsWith('v2/user/login');
  const released = Promise.withResolvers<void>();
  await page.route(isLogin, async (route) => {
    await released.promise;
    await route.continue();
  });
  await page.goto('/');
  await userName(page).fill(owner?.username ?? '');
  await page.getByPlaceholder('Password').fill(owner?.password ?? '');
  await button(page, 'login').click();
  await deliver('url', `http://go.localhost:${new URL(sandbox.url).port}/in/alert`);
  const alert = page.getByRole('heading', { name: 'Idling Details' });
  await expect(alert).toBeVisible();

  released.resolve();
  // Only who is signed in may share it.
  await expect(button(page, 'share')).toBeVisible();
  await expect(alert).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('vehicle-card').first()).toBeInViewport();
});

test('a session that has ended leads to the login', async ({ page, signIn, sandbox }) => {
  await signIn('meera@sahyadri.example');
  await sandbox.endSessions('meera@sahyadri.example');
  await page.reload();
  await expect(userName(page)).toBeVisible();
});

/** The back end fails until it is told to recover, so that the start ends at the login form. */
async function startInVain(page: Page, sandbox: SandboxControl): Promise<void> {
  await sandbox.fail('getbytoken', { code: 500 });
  await page.reload();
  await expect(userName(page)).toBeVisible();
}

test('an error of the back end at the start ends neither the session nor its pushes', async ({
  page,
  signIn,
  sandbox,
  step,
  deliver,
}) => {
  await signIn('meera@sahyadri.example');
  await step('start while the back end fails', async () => {
    await startInVain(page, sandbox);
    const pushCalls = await page.evaluate(() =>
      (globalThis.marsolvPlatform as MarsolvPlatform).calls.filter(
        ({ facility }) => facility === 'pushNotifications',
      ),
    );
    expect(pushCalls).toEqual([]);
  });
  await step('look at another region, where the session is unknown, and open a link', async () => {
    const region = page.getByRole('combobox');
    await region.click();
    await page.getByText('USA', { exact: true }).click();
    await expect(region).toHaveText(/USA/);
    await sandbox.recover();
    const asked = page.waitForRequest(/regional\/configurations/);
    await deliver('url', `http://go.localhost:${new URL(sandbox.url).port}/in/alert`);
    expect((await asked).url()).toContain('/in/');
    await expect(button(page, 'share')).toBeVisible();
  });
  await step('come back from it to the home screen', async () => {
    // Waits until the alert stands still.
    await page.getByTestId('screen-AlertDetailsScreen').hover();
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('vehicle-card').first()).toBeInViewport();
  });
  await step('start again', async () => {
    await page.reload();
    await expect(button(page, 'Menu')).toBeVisible();
  });
});

test('a push that starts the app waits out a failed start, but only for its own person', async ({
  page,
  signIn,
  sandbox,
  step,
  deliver,
}) => {
  const alert = page.getByTestId('screen-AlertDetailsScreen');
  const cards = page.getByTestId('vehicle-card');
  const startByPush = async () => {
    await startInVain(page, sandbox);
    await sandbox.recover();
  };
  const signInAs = async (username: string) => {
    await userName(page).fill(username);
    await page.getByPlaceholder('Password').fill(sandbox.sampleUsers[0]?.password ?? '');
    await button(page, 'login').click();
  };
  await signIn('meera@sahyadri.example');
  await page.addInitScript(() => {
    globalThis.marsolvPlatform = { answers: { startingPush: { subtype: 'idling', loc: [18.5, 73.8] } } };
  });

  await step('the same person signs in', async () => {
    await startByPush();
    await signInAs('meera@sahyadri.example');
    await expect(alert).toBeVisible();
  });
  await step('somebody else does', async () => {
    await startByPush();
    const ended = page.waitForResponse(/user\/logout/);
    await signInAs('farhan@sahyadri.example');
    expect((await (await ended).json()).status.code).toBe(200);
    await expect(cards.first()).toBeInViewport();
  });
  await step('only a push of their own opens', async () => {
    await deliver('push', { subtype: 'idling', loc: [18.5, 73.8] });
    await expect(alert).toHaveCount(1);
    await alert.hover();
    await page.keyboard.press('Escape');
    await expect(cards.first()).toBeInViewport();
  });
});

test.describe("in the first partner's build", () => {
  test.use({ build: { THIRD_PARTY: 'ortex' } });

  test('a forgotten password is reset by a link to the registered address', async ({ page }) => {
    const ANSWERS = [
      ['', 'Please enter registered email and click on Forgot Password'],
      ['nobody@sahyadri.example', 'Invalid Username'],
      ['meera@sahyadri.example', 'Reset password link has been sent to registered email'],
    ] as const;
    await page.goto('/');
    for (const [address, answer] of ANSWERS) {
      await userName(page).fill(address);
      await button(page, 'Forgot Password?').click();
      await expect(page.getByRole('alert')).toContainText(answer, { ignoreCase: true });
    }
  });

  test('a text message brings the code, and other sessions can still be in the way', async ({
    page,
    sandbox,
    step,
    deliver,
  }) => {
    const sent = page.getByText('Verification code is sent to +91 9822012348');
    await page.goto('/');
    await step('ask for a code', async () => {
      await button(page, 'LOGIN USING OTP').click();
      await page.getByPlaceholder('Mobile number').fill('919822012348');
      await button(page, 'send otp').click();
      await expect(sent).toBeVisible();
    });

    await step('read what a link leads to meanwhile', async () => {
      await deliver('url', `http://go.localhost:${new URL(sandbox.url).port}/in/alert`);
      await expect(sent).toBeHidden();
      await page.getByTestId('screen-AlertDetailsScreen').hover();
      await page.keyboard.press('Escape');
      await expect(sent).toBeVisible();
    });

    await step('receive it', async () => {
      const code = await sandbox.readCode('919822012348');
      await deliver('sms', `Marsolv OTP - ${code} is your one-time code.`);
      await expect(page.getByText('2 sessions already running')).toBeVisible();
    });

    await step('log out everywhere else', async () => {
      await button(page, 'Log Out').last().click();
      await button(page, 'Yes').click();
      await expect(button(page, 'Menu')).toBeVisible();
    });
  });
});

test.describe('in North America', () => {
  test.use({ timezoneId: 'America/Chicago' });

  test('a phone signs in to its own region and stays there', async ({ page, sandbox, step }) => {
    const grace = sandbox.sampleUsers.find(({ username }) => username.startsWith('grace'));
    await page.goto('/');
    await step('sign in', async () => {
      await expect(page.getByRole('combobox')).toHaveText(/USA/);
      await expect(page.getByRole('checkbox')).toBeHidden();
      await userName(page).fill(grace?.username ?? '');
      await page.getByPlaceholder('Password').fill(grace?.password ?? '');
      await button(page, 'login').click();
      await expect(button(page, 'Menu')).toBeVisible();
    });
    await step('start again', async () => {
      await page.reload();
      await expect(button(page, 'Menu')).toBeVisible();
    });
  });
});

test.describe('in Berlin', () => {
  test.use({ timezoneId: 'Europe/Berlin' });

  test("an American customer's region stays chosen after a restart and a logout", async ({
    page,
    sandbox,
    step,
  }) => {
    const region = page.getByRole('combobox');
    const grace = sandbox.sampleUsers.find(({ username }) => username.startsWith('grace'));
    await page.goto('/');
    await expect(region).toHaveText(/EU/);
    await region.click();
    await page.getByText('USA', { exact: true }).click();
    await expect(region).toHaveText(/USA/);

    await step('start again', async () => {
      await page.reload();
      await expect(region).toHaveText(/USA/);
    });
    await userName(page).fill(grace?.username ?? '');
    await page.getByPlaceholder('Password').fill(grace?.password ?? '');
    await button(page, 'login').click();
    await button(page, 'Menu').click();
    await page.getByText('View Profile').click();
    await button(page, 'Logout').click();
    await step('log out', async () => {
      await button(page, 'Yes, Log out').click();
      await expect(region).toHaveText(/USA/);
    });
  });
});

const OTHER_BUILDS: Record<string, string>[] = [{ THIRD_PARTY: 'ortex' }, { THIRD_PARTY: 'zelt' }];

for (const build of OTHER_BUILDS) {
  test.describe(`the build with ${JSON.stringify(build)}`, () => {
    test.use({ build });
    test('leads to the drawer', async ({ page, signIn, step }) => {
      await step('look at the form', async () => {
        await page.goto('/');
        await expect(page.getByPlaceholder(/password/i)).toBeVisible();
      });
      await step('sign in', async () => {
        await signIn();
        await expect(page.getByPlaceholder('Search Vehicle')).toBeVisible();
      });
      await step('open the drawer', async () => {
        await page.getByRole('button', { name: 'Menu' }).click();
        await expect(page.getByText('View Profile')).toBeVisible();
      });
    });
  });
}
